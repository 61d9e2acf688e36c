import { type ReactNode, useEffect, useState } from 'react'
import { transformRouteToPath } from '@/navigation/transformRouteToPath'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { AdsProvider } from '@/tracking/ads/AdsProvider'
import { PageHistory } from '@/tracking/history/PageHistory'
import { RouteHistory } from '@/tracking/history/RouteHistory'
import { LastPageViewTrackEventContext } from '@/tracking/LastPageViewTrackEventContext'
import type { TrackingPart } from '@/tracking/layer'
import { FirebaseTrackingService } from '@/tracking/services/FirebaseTrackingService'
import { InternalTrackingService } from '@/tracking/services/InternalTrackingService'
import { TrackingManager } from '@/tracking/services/TrackingManager'
import type { Tracker } from '@/tracking/Tracker'

const manager = new TrackingManager([new InternalTrackingService(), new FirebaseTrackingService()])

type HistoryOperations = Pick<
  PageHistory,
  'setTrackEventHistory' | 'setRouteHistory' | 'dispatchTrackEvent'
>

/** All tracking events of the screens pass through here, where they get their paths and their time. */
export function TrackingHistoryProvider({
  tracker,
  children,
}: {
  tracker: Tracker
  children: (operations: HistoryOperations) => ReactNode
}) {
  const areAdsScheduled = useFeature().isActive(FeatureFlagConstant.ADS_CONFIGURATION)
  const [routeKeys, setRouteKeys] = useState<(string | undefined)[]>([])
  const [lastPageView, setLastPageView] = useState<TrackingPart | null>(null)
  const [history] = useState(
    () =>
      new PageHistory(manager, new RouteHistory(transformRouteToPath), {
        onRoutes: routes => setRouteKeys(routes.map(route => route.key)),
        onStay: setLastPageView,
      }),
  )
  useEffect(() => {
    manager.init()
    return () => history.stop()
  }, [history])
  useEffect(() => tracker.onChange(identity => manager.onIdentityChange(identity)), [tracker])

  return (
    <LastPageViewTrackEventContext value={lastPageView}>
      <AdsProvider routeState={routeKeys} isScheduled={areAdsScheduled}>
        {children(history)}
      </AdsProvider>
    </LastPageViewTrackEventContext>
  )
}
