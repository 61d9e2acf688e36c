import type { ViewToken } from '@shopify/flash-list'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { BandSignal } from '@/tracking/impressions/ScrollTracking'
import type { StoryRow } from './StoryRow'

/**
 * Ten bands of ten per cent: each tells the sections below a story when they cover that much of the
 * screen. Their cards report themselves then.
 */
export const getViewabilityConfigCallbackPairs = (dispatcher: Dispatcher, routeKey: string) =>
  Array.from({ length: 10 }, (_, band) =>
    createViewabilityConfigCallbackPair(band * 10, (band + 1) * 10, dispatcher, routeKey),
  )

function createViewabilityConfigCallbackPair(
  min: number,
  max: number,
  dispatcher: Dispatcher,
  routeKey: string,
) {
  return {
    viewabilityConfig: { minimumViewTime: 500, viewAreaCoveragePercentThreshold: max },
    onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken<StoryRow>[] }) {
      for (const { item } of viewableItems) {
        const index = item?.footerTrackInfo?.position
        if (index === undefined) continue
        const signal: BandSignal = { index, min, max }
        dispatcher.dispatchSimilar(`${routeKey}-scroll-track-${index}-position`, signal)
      }
    },
  }
}
