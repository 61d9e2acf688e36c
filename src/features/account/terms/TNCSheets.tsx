import { useApolloClient } from '@apollo/client/react'
import { use, useEffect, useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import type { TNCConfigType } from '@/core/data/TNCConfigType'
import { TNCProviderHelper } from '@/core/data/TNCProviderHelper'
import { useAlert } from '@/shell/alerts/first'
import { LastPageViewTrackEventContext } from '@/tracking/LastPageViewTrackEventContext'
import { executeRetryAction } from '../login/executeRetryAction'
import { TNCModal } from './TNCModal'
import { TNCRejectModal } from './TNCRejectModal'
import { TNCModalState, type TNCSheetOperations } from './useTNCSheetState'

interface Props {
  visible: TNCModalState | null
  type: TNCConfigType
  operations: TNCSheetOperations
}

/** In ms. The sheets wait at most this long for the page view of the page below. Some pages never send one. */
const PAGE_VIEW_TIMEOUT = 2000

/** The sheet with the terms, and the one that asks for a confirmation after "Nanti Saja". */
export function TNCSheets({ visible, type, operations }: Props) {
  const { showTNCModal, hideTNCModal, askToPostpone } = operations
  const client = useApolloClient()
  const alert = useAlert()
  const pageView = usePageViewParts()
  if (!pageView) return null

  const agree = async () => {
    const action = TNCProviderHelper.retryAction
    TNCProviderHelper.retryAction = null
    // Closes the sheet first, because `executeRetryAction` can take long on a slow connection.
    hideTNCModal()
    if (!action) return
    await executeRetryAction(action, client, alert, await RouteNavigationService.getNavigationRef())
  }
  const postpone = () => {
    TNCProviderHelper.retryAction = null
    hideTNCModal()
  }

  return (
    <>
      <TNCModal
        isVisible={visible === TNCModalState.TNC_CONFIRMATION}
        config={{ type, onConfirm: agree, onReject: askToPostpone }}
        lastPageViewTrackEvent={pageView}
        onSwipeComplete={() => hideTNCModal()}
      />
      <TNCRejectModal
        isVisible={visible === TNCModalState.TNC_REJECT_CONFIRMATION}
        lastPageViewTrackEvent={pageView}
        onBack={() => hideTNCModal().then(() => showTNCModal())}
        onConfirm={postpone}
        onModalHide={() => {
          for (const { afterHide } of TNCProviderHelper.listeners.values()) afterHide()
        }}
      />
    </>
  )
}

/**
 * The tracking context of the page below, for the events of the sheets. Null until that page has sent its page view or
 * `PAGE_VIEW_TIMEOUT` has passed.
 */
function usePageViewParts() {
  const { name: _name, ...parts } = use(LastPageViewTrackEventContext) ?? {}
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), PAGE_VIEW_TIMEOUT)
    return () => clearTimeout(timer)
  }, [])
  return hasWaited || Object.keys(parts).length > 0 ? parts : null
}
