import type { ViewToken } from '@shopify/flash-list'
import { createImpressionBands } from '@/features/feed/createImpressionBands'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { StoryRow } from '../StoryRow'

/** Signals how much of the list's height each section below a story covers. The cards then send impression events. */
export const getViewabilityConfigCallbackPairs = (dispatcher: Dispatcher, routeKey: string) =>
  createImpressionBands(dispatcher, routeKey).map(({ viewabilityConfig, ...band }) => ({
    viewabilityConfig,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<StoryRow>[] }) =>
      band.onViewableItemsChanged({
        viewableItems: viewableItems.map(({ item }) => ({
          index: item?.footerTrackInfo?.position ?? null,
        })),
      }),
  }))
