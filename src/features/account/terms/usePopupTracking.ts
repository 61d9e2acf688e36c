import { useEffect } from 'react'
import { EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'

/** The scope of a sheet's events, which also reports every time that the sheet comes up. */
export function usePopupTracking(popup_type: string, isVisible: boolean, page?: TrackingPart) {
  const tracking = useTracking({ ...page, context: { popup_type, ...page?.context } })
  useEffect(() => {
    if (isVisible) tracking.trackEvent({ name: EventTypes.VIEW_POPUP })
  }, [isVisible, tracking])
  return tracking
}
