import type { CurrentUser } from '@/core/data/types'

type EmailFields = Pick<CurrentUser, 'email' | 'emails'>

export const isSameEmail = (one?: string | null, other?: string | null) =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase()

/** Whether the email is the user's main or backup address. */
export const ownsEmail = (user: EmailFields, email?: string) =>
  [user, ...(user.emails ?? [])].some(entry => isSameEmail(entry.email, email))

export const isVerified = (
  user: EmailFields & Pick<CurrentUser, 'emailVerified'>,
  email: string,
) =>
  isSameEmail(user.email, email)
    ? Boolean(user.emailVerified)
    : Boolean(user.emails?.some(entry => entry.verifiedAt && isSameEmail(entry.email, email)))

/** The fields of the user's record that change once the address is verified. */
export function markVerified(user: EmailFields, email: string): Partial<CurrentUser> {
  if (isSameEmail(user.email, email)) return { emailVerified: true }
  const verifiedAt = new Date().toISOString()
  return {
    emails: user.emails?.map(entry =>
      isSameEmail(entry.email, email) ? { ...entry, verifiedAt } : entry,
    ),
  }
}
