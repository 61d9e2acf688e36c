import type { VerifyOtpResult } from './VerifyOtpResultProvider'

export interface PhoneAccount {
  id: string
  name: string
  email: string
}

const OPENED_JUST_NOW = 3

export const toPhoneAccounts = (result: VerifyOtpResult): PhoneAccount[] =>
  (result?.users ?? []).map(({ id, name, email }) => ({ id, name: name ?? '', email: email ?? '' }))

/** The code of a number that nobody had opens an account, which nobody has touched since. */
export function isNewAccount(result: VerifyOtpResult) {
  const [user, ...others] = result?.users ?? []
  if (!user?.createdAt || !user.updatedAt || user.email || others.length > 0) return false
  const age = new Date(user.updatedAt).getTime() - new Date(user.createdAt).getTime()
  return Math.trunc(age / 1000) <= OPENED_JUST_NOW
}
