import type { VerifyOtpResult } from './VerifyOtpResultProvider'

export interface PhoneAccount {
  id: string
  name: string
  email: string
}

const MAX_SECONDS_SINCE_CREATION = 3

export const toPhoneAccounts = (result: VerifyOtpResult): PhoneAccount[] =>
  (result?.users ?? []).map(({ id, name, email }) => ({ id, name: name ?? '', email: email ?? '' }))

/**
 * Verifying the code of an unknown number creates an account. If `updatedAt` is only seconds after `createdAt`, the
 * account was created just now.
 */
export function isNewAccount(result: VerifyOtpResult) {
  const [user, ...others] = result?.users ?? []
  if (!user?.createdAt || !user.updatedAt || user.email || others.length > 0) return false
  const age = new Date(user.updatedAt).getTime() - new Date(user.createdAt).getTime()
  return Math.trunc(age / 1000) <= MAX_SECONDS_SINCE_CREATION
}
