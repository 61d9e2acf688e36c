import { t } from '@/shell/texts'

/** For a failure that has no words of its own for the reader, such as a broken connection. */
export const generalFailure = t(
  'common:error.code-500-v2.content',
  'Maaf, sedang terjadi kesalahan, silakan coba beberapa saat lagi',
)
