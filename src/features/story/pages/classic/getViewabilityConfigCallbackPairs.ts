import type { ViewToken } from '@shopify/flash-list'
import { createImpressionBands } from '@/features/feed/createImpressionBands'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { StoryRow } from '../StoryRow'

/** Reports how much of the screen each section below a story covers. Their cards send their own events. */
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
