import type { NavigationState } from '@react-navigation/native'
import { EventTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import type { Tracker } from '@/tracking/Tracker'

/** The props of the navigators of both interfaces. */
export interface NavigationRootProps {
  tracker: Tracker
  onAppReady: (userAliasId?: string) => void
  setTrackEventHistory: (pageView: TrackingPart) => void
  setRouteHistory: (state: NavigationState, path?: string) => void
  dispatchTrackEvent: (event: TrackingPart) => void
}

/** Passes a tracking event on to `PageHistory`. An event without a name is a page view. */
export const sendEvent =
  ({
    setTrackEventHistory,
    dispatchTrackEvent,
  }: Pick<NavigationRootProps, 'setTrackEventHistory' | 'dispatchTrackEvent'>) =>
  (event: TrackingPart) => {
    const name = event.name ?? EventTypes.PAGE_VIEW
    if (name === EventTypes.PAGE_VIEW) setTrackEventHistory({ ...event, name })
    else dispatchTrackEvent(event)
  }
