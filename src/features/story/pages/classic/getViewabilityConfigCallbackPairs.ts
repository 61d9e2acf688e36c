import type { ViewToken } from '@shopify/flash-list'
import { createImpressionBands } from '@/features/feed/createImpressionBands'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { StoryRow } from '../StoryRow'

/** Tells the sections below a story how much of the screen they cover. Their cards report themselves. */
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
