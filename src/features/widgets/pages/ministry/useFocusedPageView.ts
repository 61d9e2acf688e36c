import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

/** Declares a tab's page, which counts as viewed each time the reader comes to it. */
export function useFocusedPageView(page: string) {
  const tracking = useTracking({ page })
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) tracking.trackEvent({ name: EventTypes.PAGE_VIEW })
  }, [isFocused, tracking])
  return tracking
}
