import type { CurrentUser } from '@/core/data/types'
import { settings } from '@/settings'

export function isStaff({ email }: Pick<CurrentUser, 'email'>) {
  const domain = settings.STAFF_EMAIL_DOMAIN
  return Boolean(domain && email?.endsWith(`@${domain}`))
}
