import { dialogs } from '@/platform/dialogs'
import { t } from '@/shell/texts'

/** Shows that a share has failed, unless the reader has cancelled it. */
export function failedToShare(error: unknown): undefined {
  if (isCancelled(error)) return
  dialogs.alert(
    t('common:failed', 'Gagal'),
    t('common:error.story-share.content', 'Maaf share story gagal'),
  )
}

/** The phone's share sheet reports an error when the reader closes it. */
export const isCancelled = (error: unknown) =>
  error instanceof Error && error.message === 'User did not share'
