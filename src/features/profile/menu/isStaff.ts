import type { CurrentUser } from '@/core/data/types'
import { settings } from '@/settings'

export const isStaff = ({ email }: Pick<CurrentUser, 'email'>) =>
  Boolean(email?.includes(`@${settings.STAFF_EMAIL_DOMAIN}`))
