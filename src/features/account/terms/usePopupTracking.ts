import { useEffect } from 'react'
import { EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'

/** The tracking context of a sheet. Sends `VIEW_POPUP` whenever the sheet opens. */
export function usePopupTracking(popup_type: string, isVisible: boolean, page?: TrackingPart) {
  const tracking = useTracking({ ...page, context: { popup_type, ...page?.context } })
  useEffect(() => {
    if (isVisible) tracking.trackEvent({ name: EventTypes.VIEW_POPUP })
  }, [isVisible, tracking])
  return tracking
}
