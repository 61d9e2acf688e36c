import { type ReactNode, useEffect } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { failedRefreshes } from '@/core/data/pullToRefresh'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

/** Shows a message when a refresh has failed and the page still has its old content. */
export function RefreshIndicator({ children }: { children?: ReactNode }) {
  const { triggerAlert } = useAlert()

  useEffect(
    () =>
      failedRefreshes.on(() => {
        // Without a connection `ConnectionIndicator` shows its own banner, which must not be replaced.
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
