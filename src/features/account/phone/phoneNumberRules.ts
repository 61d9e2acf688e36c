import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { filled, matching, ofLength } from '../login/fieldRules'

const { MIN_PHONE_LENGTH, MAX_PHONE_LENGTH, patternPhone, patternPhoneWithCountryCode } =
  ProfileInputRules
const numericOnly = t('validation:numeric-only', 'Hanya dapat diisi dengan angka')

/** The rules for a verification code. They don't check its length, because the server does. */
export const codeRules = [filled(), matching(patternPhone, numericOnly)]

/** With or without the country code, because Android's autofill inserts it. */
export const phoneNumberRules = [
  filled(),
  matching(patternPhoneWithCountryCode, numericOnly),
  ofLength(MIN_PHONE_LENGTH, MAX_PHONE_LENGTH),
]
