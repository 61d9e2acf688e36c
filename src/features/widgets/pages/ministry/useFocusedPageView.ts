import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

/** Sets a tab's page for tracking, and sends a page view each time the tab is focused. */
export function useFocusedPageView(page: string) {
  const tracking = useTracking({ page })
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) tracking.trackEvent({ name: EventTypes.PAGE_VIEW })
  }, [isFocused, tracking])
  return tracking
}
