import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { filled, matching, ofLength } from '../login/fieldRules'

const { MIN_PHONE_LENGTH, MAX_PHONE_LENGTH, patternPhone } = ProfileInputRules

/** The rules for a verification code. They don't check its length, because the server does. */
export const codeRules = [
  filled(),
  matching(patternPhone, t('validation:numeric-only', 'Hanya dapat diisi dengan angka')),
]

export const phoneNumberRules = [...codeRules, ofLength(MIN_PHONE_LENGTH, MAX_PHONE_LENGTH)]
