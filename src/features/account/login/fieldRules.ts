import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'

const MIN_PASSWORD_LENGTH = 8
export const MAX_EMAIL_LENGTH = 254

export const presence = {
  allowEmpty: false,
  message: `^${t('validation:required', 'Tidak boleh kosong')}`,
}

export const emailRules = {
  presence,
  email: { message: `^${t('validation:invalid-email', 'Harus diisi dengan format email')}` },
}

/** Whether it has capitals and digits is for the account service to judge. */
export const passwordRules = {
  presence,
  length: {
    minimum: MIN_PASSWORD_LENGTH,
    message: `^${ProfileInputRules.getMinCharsInfo(MIN_PASSWORD_LENGTH, t)}`,
  },
}

/** Compares with the other field `password`. */
export const repeatedPasswordRules = {
  ...passwordRules,
  equality: {
    attribute: 'password',
    message: `^${t('validation:password-does-not-match', 'Password tidak sama')}`,
  },
}
