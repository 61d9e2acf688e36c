import { type ReactNode, useEffect, useRef, useState } from 'react'
import type { ChannelFeedSortType } from '@/core/data/schemaTypes'
import type { Channel, StoryMini } from '@/core/data/types'
import type { ScrollableList } from '@/features/feed/FeedList'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { getTrackedSortType } from '@/tracking/getTrackedSortType'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import type { Tracking } from '@/tracking/layer'
import { renderPlaceholderRows, StoryRow } from '../lists/StoryRow'
import { ChannelErrorView } from './ChannelErrorView'
import ChannelListView from './ChannelListView'
import { CHANNEL_SORT_TYPE_INDEX } from './composeInjectionElements'
import { FEED_CARD_INDEX, useChannelFeed } from './useChannelFeed'

interface Props {
  channel: Channel
  /** The query for the number of headlines is loading. */
  isCounting: boolean
  /** Rendered in place of the feed, unless the feed has failed. */
  replacement?: ReactNode
  onRetry: () => void
  /** Sends the event for a change of the order, with the page's context. */
  tracking: Tracking
}

/** The list of a channel: its compartments, and below them its stories. */
export function ChannelFeed({ channel, isCounting, replacement, onRetry, tracking }: Props) {
  const feed = useChannelFeed(channel)
  const list = useRef<ScrollableList>(null)
  const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
  const [sortTypeChanged, setSortTypeChanged] = useState(false)
  const loading = feed.loading || isCounting || sortTypeChanged

  // Scrolls to the feed's heading at once, and again when the stories have replaced the skeletons, which changes the
  // rows' heights.
  useEffect(() => {
    if (!sortTypeChanged) return
    list.current?.scrollToIndex({ index: CHANNEL_SORT_TYPE_INDEX, animated: !feed.loading })
    if (!feed.loading) setSortTypeChanged(false)
  }, [sortTypeChanged, feed.loading])

  const onChannelSortTypeSelected = (sortType: ChannelFeedSortType) => {
    feed.sortBy(sortType)
    setSortTypeChanged(true)
    tracking.trackEvent({
      name: EventTypes.CLICK_DROPDOWN_ITEM,
      card: CardTypes.DROPDOWN,
      context: {
        card_name: CardNames.SORTING,
        card_position: FEED_CARD_INDEX + 1,
        sort_type: getTrackedSortType(sortType),
        total_menu: 2,
      },
    })
  }
  const retry = () => {
    feed.refetch()
    onRetry()
  }

  if (feed.hasFailed) return <ChannelErrorView onRetry={retry} />
  if (replacement) return replacement
  const showsSkeletons = sortTypeChanged || (loading && feed.entries.length === 0)
  return (
    <ChannelListView
      listViewRef={view => {
        list.current = view
      }}
      uniqueKey={feed.latestUpdatedTime}
      channel={channel}
      elements={
        showsSkeletons
          ? renderPlaceholderRows(15)
          : getStoryElements(feed.entries, feed.sortType, scrollTrackHistory)
      }
      loading={loading}
      onRefresh={feed.refetch}
      onFetchMore={feed.hasMore ? feed.fetchMore : undefined}
      options={{
        feed: { onSubmitEditing: onChannelSortTypeSelected },
        feedSortType: feed.sortType,
      }}
    />
  )
}

/** The rows of the stories. A story that is on two pages of the feed gets only one row. */
export function getStoryElements(
  stories: readonly StoryMini[],
  sortType: ChannelFeedSortType,
  scrollTrackHistory: ScrollTrackHistory,
) {
  const rendered = new Set<string>()
  return stories.flatMap((story, index) => {
    if (rendered.has(story.id)) return []
    rendered.add(story.id)
    return (
      <StoryRow
        key={story.id}
        flashListItemType="feed"
        qaTag={`news-card-${index}`}
        story={story}
        scrollTrackHistory={scrollTrackHistory}
        trackingData={{
          cardIndex: FEED_CARD_INDEX,
          objectIndex: CHANNEL_SORT_TYPE_INDEX + 1 + index,
          cardType: CardTypes.STORY_LIST,
          cardName: CardNames.REGULAR_STORY,
          sortType: getTrackedSortType(sortType),
        }}
      />
    )
  })
}
