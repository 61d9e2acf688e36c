import { askAccountService, isRefusedWith } from '../login/accountService'

const ALREADY_SENT = 423

/** Has the link to a new password mailed. Answers whether one had been sent before, which serves as well. */
export async function requestRecovery(email: string) {
  try {
    await askAccountService('/user/password/recovery', { email })
    return { wasSentBefore: false }
  } catch (failure) {
    if (isRefusedWith(ALREADY_SENT, failure)) return { wasSentBefore: true }
    throw failure
  }
}
