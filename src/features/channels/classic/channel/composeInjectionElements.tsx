import type { ChannelFeedSortType } from '@/core/data/schemaTypes'
import type { Channel } from '@/core/data/types'
import { row } from '@/features/feed/classic/FeedBox'
import type { InjectedElement } from '@/features/feed/mergeFeedRows'
import { HeadlineView } from '@/features/home/classic/HeadlineView'
import { HorizontalVideoListView } from '@/features/media/classic/video/HorizontalVideoListView'
import { QuickCountWidget } from '@/features/widgets/classic/QuickCountWidget'
import { RamadhanWidgetRenderer } from '@/features/widgets/classic/ramadan/RamadhanWidgetRenderer'
import { UnifierTopicPollingCardPlaceholder } from '@/features/widgets/classic/UnifierTopicPollingCard'
import { VIDEO_WIDGET_TYPE } from '@/features/widgets/classic/widgetInjections'
import { channelWidgetPairs } from '@/features/widgets/classic/widgetPairs'
import { t } from '@/shell/texts'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Heading, Separator, View } from '@/uikit'
import TrendingStoriesView from '../lists/TrendingStoriesView'
import { ChannelSortTypeDropdown } from './ChannelSortTypeDropdown'

/** The index of the feed's heading, the last row before the stories. */
export const CHANNEL_SORT_TYPE_INDEX = 7

export interface ChannelOptions {
  feed: { onSubmitEditing: (sortType: ChannelFeedSortType) => void }
  feedSortType: ChannelFeedSortType
}

interface Input {
  channel: Channel
  options: ChannelOptions
}

/**
 * The rows above a channel's stories. Empty ones stay in the list, because tracking events contain the rows' indexes.
 */
export const composeInjectionElements = ({ channel, options }: Input): InjectedElement[] => [
  row(channelWidgetPairs.VideoWidget, VIDEO_WIDGET_TYPE),
  row(
    1,
    'headline',
    <View marginTop={12}>
      <HeadlineView channelSlug={channel.slug} placement="CHANNEL" cardPositionIndex={1} />
    </View>,
  ),
  row(2, 'trending-stories', <Trending channel={channel} />),
  row(3, 'ramadhan-widget', <RamadhanWidgetRenderer index={3} />),
  row(4, 'quick-count-widget', <QuickCountWidget cardPositionIndex={4} />),
  row(channelWidgetPairs.PollingSectionWidget, 'polling', <UnifierTopicPollingCardPlaceholder />),
  row(
    6,
    'channel-video-story-list',
    <HorizontalVideoListView
      channelSlug={channel.slug}
      headingPadding={12}
      placementIndex={6}
      cardPositionIndex={6}
      thresholdSize={5}
      containerPadding={0}
    />,
  ),
  row(CHANNEL_SORT_TYPE_INDEX, 'heading', <FeedHeading {...options} />),
]

function Trending({ channel }: { channel: Channel }) {
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId
  return (
    <TrendingStoriesView
      channel={channel}
      shouldFetchFromNetwork
      cardPositionIndex={2}
      userAliasID={userAliasID}
    />
  )
}

const FeedHeading = ({ feed, feedSortType }: ChannelOptions) => (
  <View paddingX={12}>
    <Heading
      variant="red"
      to="/"
      rightElement={
        <ChannelSortTypeDropdown value={feedSortType} onSubmitEditing={feed.onSubmitEditing} />
      }
    >
      {t('channel:feed', 'Feed')}
    </Heading>
    <Separator />
  </View>
)
