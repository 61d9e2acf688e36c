import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { presence } from '../login/fieldRules'

const { MIN_PHONE_LENGTH, MAX_PHONE_LENGTH, patternPhone } = ProfileInputRules

const format = {
  pattern: patternPhone,
  message: `^${t('validation:numeric-only', 'Hanya dapat diisi dengan angka')}`,
}
const length = {
  minimum: MIN_PHONE_LENGTH,
  maximum: MAX_PHONE_LENGTH,
  message: (text: string) =>
    text.length < MIN_PHONE_LENGTH
      ? `^${ProfileInputRules.getMinCharsInfo(MIN_PHONE_LENGTH, t)}`
      : `^${ProfileInputRules.getMaxCharsInfoLength(MAX_PHONE_LENGTH, t)}`,
}

/** How many digits a code has is for the server to judge. */
export const codeRules = { presence, format }

export const phoneNumberRules = { presence, format, length }
