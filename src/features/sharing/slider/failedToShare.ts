import { dialogs } from '@/platform/dialogs'
import { t } from '@/shell/texts'

/** Tells of a share that failed, unless the reader turned back. */
export function failedToShare(error: unknown): undefined {
  if (hasTurnedBack(error)) return
  dialogs.alert(
    t('common:failed', 'Gagal'),
    t('common:error.story-share.content', 'Maaf share story gagal'),
  )
}

/** The phone reports it as a failure when the reader leaves its sheet. */
export const hasTurnedBack = (error: unknown) =>
  error instanceof Error && error.message === 'User did not share'
