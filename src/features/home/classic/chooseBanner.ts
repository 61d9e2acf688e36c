import type { CurrentUser } from '@/core/data/types'

export type BannerType =
  | 'login'
  | 'add-email'
  | 'add-phone-number'
  | 'verification-email'
  | 'verification-phone-number'
  | 'profile-meters'

export type BannerUser = Partial<
  Pick<CurrentUser, 'email' | 'phone' | 'emailVerified' | 'phoneVerified' | 'profileMeter'>
>

export const COMPLETE_PROFILE = 80

/**
 * The banner for the first thing that the account lacks. Undefined if the account is complete. Also undefined if it has
 * neither an email address nor a phone number, or has both but neither is verified.
 */
export function chooseBanner(user: BannerUser | null | undefined): BannerType | undefined {
  if (!user) return 'login'
  const { email, phone, emailVerified, phoneVerified, profileMeter } = user
  if (!email && phone) return 'add-email'
  if (email && !phone) return 'add-phone-number'
  if (phone && phoneVerified && !emailVerified) return 'verification-email'
  if (email && emailVerified && !phoneVerified) return 'verification-phone-number'
  const isVerified = email && phone && emailVerified && phoneVerified
  return isVerified && (profileMeter ?? 0) < COMPLETE_PROFILE ? 'profile-meters' : undefined
}
