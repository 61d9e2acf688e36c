import type { CurrentUser } from '@/core/data/types'
import { PageTypes } from '@/tracking/constants'
import type { PhoneNumberType } from './usePhoneNumberTypeDetector'

const yesOrNo = (flag?: boolean | null) => (flag ? 'yes' : 'no')

export const verifiedContacts = (user: CurrentUser) => ({
  verified_email: yesOrNo(user.emailVerified),
  verified_phone_number: yesOrNo(user.phoneVerified),
})

export function phoneNumberLoginPageTrack(props: {
  type: PhoneNumberType
  user?: CurrentUser | null
}) {
  const { type, user } = props
  if (type === 'LOGIN') return { page: PageTypes.LOGIN, context: {} }
  return { page: PageTypes.MANAGE_PHONE, context: user ? verifiedContacts(user) : {} }
}
