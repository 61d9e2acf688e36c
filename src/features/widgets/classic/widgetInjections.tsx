import type { ChannelWidget } from '@/core/data/types'
import { FeedBox } from '@/features/feed/classic/FeedBox'
import type { InjectedElement } from '@/features/feed/mergeFeedRows'
import { constructTargetingArgument } from '@/tracking/ads/constructTargetingArgument'
import { CardNames, CardTypes } from '@/tracking/constants'
import { isWidgetActive } from './isWidgetActive'
import { UnifierTopicPollingCard } from './UnifierTopicPollingCard'
import { VideoStreamingWidgetComponent } from './VideoStreamingWidgetComponent'
import { channelWidgetPairs, homeWidgetPairs } from './widgetPairs'

type Placements = readonly ChannelWidget[] | null | undefined

/** The home page's sections and the editors' widgets. A widget replaces the placeholder in its row. */
export const composeHomepageWidgetInjectionElement = (
  elements: readonly InjectedElement[],
  channelWidgets: Placements,
): InjectedElement[] => [
  ...elements,
  ...mapWidgetInjections({ channelWidgets, videoAd: constructTargetingArgument('home') }),
]

/** The sections of a channel's page and the editors' widgets. `channel` is the channel's slug. */
export const composeChannelPageWidgetInjectionElement = (
  elements: readonly InjectedElement[],
  channelWidgets: Placements,
  channelID: string,
  channel: string,
): InjectedElement[] => [
  ...elements,
  ...mapWidgetInjections({
    channelWidgets,
    channelID,
    videoAd: constructTargetingArgument('channel', channel),
  }),
]

interface Page {
  channelWidgets: Placements
  /** Empty on the home page. */
  channelID?: string
  isStoryPage?: boolean
  sourceStoryId?: string
  /** The ad targeting for the video widget, from `constructTargetingArgument`. */
  videoAd?: ReadonlyMap<string, string>
}

export const VIDEO_WIDGET_TYPE = 'widget-video-streaming'

/** The active widgets with their row indexes. In a feed without polls, an empty row replaces their placeholder. */
export function mapWidgetInjections(page: Page): InjectedElement[] {
  const { channelWidgets, channelID = '', isStoryPage, sourceStoryId } = page
  const rows = channelID ? channelWidgetPairs : homeWidgetPairs
  const pairs: InjectedElement[] = []

  for (const { channelWidgetDetail: placement } of channelWidgets ?? []) {
    if (!placement) continue
    const { id, widgetDetail, scheduleType, startsAt, endsAt } = placement
    if (!isWidgetActive(scheduleType, startsAt, endsAt)) continue
    if (widgetDetail?.__typename === 'VideoWidget') {
      pairs.push([
        rows.VideoWidget,
        <VideoStreamingWidgetComponent
          key={id}
          flashListItemType={VIDEO_WIDGET_TYPE}
          videoWidget={widgetDetail}
          channelID={channelID}
          storyID={sourceStoryId}
          isStoryPage={isStoryPage}
          cardPositioning={isStoryPage ? 2 : undefined}
          adTargetingArguments={page.videoAd}
        />,
      ])
    }
    if (widgetDetail?.__typename === 'PollingSectionWidget') {
      pairs.push([
        rows.PollingSectionWidget,
        <UnifierTopicPollingCard
          key={id}
          flashListItemType="polling"
          slug={id}
          title={widgetDetail.widget?.title || 'Polling'}
          config={sectionConfig}
          size={9}
          cardPositionIndex={isStoryPage ? 2 : 16}
          index={isStoryPage ? 2 : rows.PollingSectionWidget}
          cardName={CardNames.EMBED_POLLING}
          cardType={CardTypes.POLLING_CARD}
          sourceStoryId={sourceStoryId}
        />,
      ])
    }
  }

  if (isStoryPage || pairs.some(([row]) => row === rows.PollingSectionWidget)) return pairs
  return [
    ...pairs,
    [rows.PollingSectionWidget, <FeedBox key="polling" flashListItemType="polling" />],
  ]
}

const sectionConfig = new Set(['NO_BOTTOM_PADDING'])
