import type { CurrentUser } from '@/core/data/types'

export const hasAgreed = (user?: CurrentUser | null) =>
  user?.userTermsAndConditionsAgreement?.status === 'AGREED'
