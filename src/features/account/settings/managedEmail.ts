import type { CurrentUser } from '@/core/data/types'
import { t } from '@/shell/texts'
import { isSameEmail } from '../email/ownEmails'
import { emailRules } from '../login/fieldRules'
import { findFieldError } from '../login/findFieldError'

export interface ManagedEmail {
  /**
   * Whether `stored` is the backup email. The main email can't be changed once it is verified, so the page then manages
   * the backup email.
   */
  isBackup: boolean
  stored: string
  isVerified: boolean
}

export function getManagedEmail(user: CurrentUser): ManagedEmail {
  if (!user.email || !user.emailVerified) {
    return { isBackup: false, stored: user.email ?? '', isVerified: false }
  }
  const backup = user.emails?.[0]
  return { isBackup: true, stored: backup?.email ?? '', isVerified: Boolean(backup?.verifiedAt) }
}

export function findEntryError(entry: string, { isBackup, stored, isVerified }: ManagedEmail) {
  const isRemoval = isBackup && stored !== '' && entry === ''
  if (isRemoval) return ''
  if (isVerified && isSameEmail(entry, stored))
    return t('validation:data-identical', 'Tidak ada perubahan data')
  return findFieldError(entry, emailRules)
}
