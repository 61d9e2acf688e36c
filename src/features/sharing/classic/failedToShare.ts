import { dialogs } from '@/platform/dialogs'
import { t } from '@/shell/texts'

/** Tells of a share that failed, unless the reader turned back. */
export function failedToShare(error: unknown): undefined {
  if (error instanceof Error && error.message === 'User did not share') return
  dialogs.alert(
    t('common:failed', 'Gagal'),
    t('common:error.story-share.content', 'Maaf share story gagal'),
  )
}
