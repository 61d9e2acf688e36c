import { t } from '@/shell/texts'

/** For errors without a message for the user, such as a lost connection. */
export const generalFailure = t(
  'common:error.code-500-v2.content',
  'Maaf, sedang terjadi kesalahan, silakan coba beberapa saat lagi',
)
