import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import type { FieldRule } from './findFieldError'

const { patternEmail, getMinCharsInfo, getMaxCharsInfoLength } = ProfileInputRules

const MIN_PASSWORD_LENGTH = 8
export const MAX_EMAIL_LENGTH = 254

/** Whitespace alone counts as empty. */
export const filled =
  (message = t('validation:required', 'Tidak boleh kosong')): FieldRule =>
  text =>
    text.trim() ? '' : message

export const matching =
  (pattern: RegExp, message: string): FieldRule =>
  text =>
    pattern.test(text) ? '' : message

export const ofLength =
  (minimum: number, maximum = Number.POSITIVE_INFINITY): FieldRule =>
  ({ length }) => {
    if (length < minimum) return getMinCharsInfo(minimum, t)
    return length > maximum ? getMaxCharsInfoLength(maximum, t) : ''
  }

const invalidEmail = t('validation:invalid-email', 'Harus diisi dengan format email')
/** `patternEmail` also accepts a host without a dot, and dots at places where mail servers reject them. */
const patternDots = /^(?!\.)(?!.*\.[.@]).+@.+\./

export const emailRules = [
  filled(),
  matching(patternEmail, invalidEmail),
  matching(patternDots, invalidEmail),
]

/** Without a rule for capitals and digits, because the account service checks for them. */
export const passwordRules = [filled(), ofLength(MIN_PASSWORD_LENGTH)]

export const repeatedPasswordRules = (password: string): FieldRule[] => [
  ...passwordRules,
  text => (text === password ? '' : t('validation:password-does-not-match', 'Password tidak sama')),
]
