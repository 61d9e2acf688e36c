import { type ReactNode, useEffect } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { failedRefreshes } from '@/core/data/pull'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

/** Tells the reader that what is shown isn't the newest. */
export function RefreshIndicator({ children }: { children?: ReactNode }) {
  const { triggerAlert } = useAlert()

  useEffect(
    () =>
      failedRefreshes.on(() => {
        // The banner of a lost connection says why, and must stay.
        if (!ConnectionIndicatorHelper.isConnected) return
        const message = t(
          'common:error.refresh-data.content',
          'Gagal memuat ulang, mohon coba lagi',
        )
        triggerAlert({ message, position: 'sticky', variant: 'danger' })
      }),
    [triggerAlert],
  )

  return children
}
