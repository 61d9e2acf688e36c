import { callAccountService, isRejectedWith } from '../login/accountService'

const ALREADY_SENT = 423

/**
 * Requests the mail with the link to reset the password. `wasSentBefore` means that the server sends no second mail,
 * because the reader can still use the link in the first one.
 */
export async function requestRecovery(email: string) {
  try {
    await callAccountService('/user/password/recovery', { email })
    return { wasSentBefore: false }
  } catch (failure) {
    if (isRejectedWith(ALREADY_SENT, failure)) return { wasSentBefore: true }
    throw failure
  }
}
