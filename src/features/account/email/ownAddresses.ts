import type { CurrentUser } from '@/core/data/types'

type Addresses = Pick<CurrentUser, 'email' | 'emails'>

export const isSameAddress = (one?: string | null, other?: string | null) =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase()

/** Whether the email is the user's main or backup address. */
export const ownsEmail = (user: Addresses, email?: string) =>
  [user, ...(user.emails ?? [])].some(entry => isSameAddress(entry.email, email))

export const isVerified = (user: Addresses & Pick<CurrentUser, 'emailVerified'>, email: string) =>
  isSameAddress(user.email, email)
    ? Boolean(user.emailVerified)
    : Boolean(user.emails?.some(entry => entry.verifiedAt && isSameAddress(entry.email, email)))

/** The fields of the user's record that change once the address is verified. */
export function markVerified(user: Addresses, email: string): Partial<CurrentUser> {
  if (isSameAddress(user.email, email)) return { emailVerified: true }
  const verifiedAt = new Date().toISOString()
  return {
    emails: user.emails?.map(entry =>
      isSameAddress(entry.email, email) ? { ...entry, verifiedAt } : entry,
    ),
  }
}
