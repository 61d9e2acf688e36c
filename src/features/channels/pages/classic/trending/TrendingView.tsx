import { useState } from 'react'
import { getUniqueEntries, upToPage, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import type {
  Channel,
  FindTrendingStories,
  FindTrendingStoriesByChannelSlug,
  FindTrendingStoriesVariables,
  StoryCursor,
} from '@/core/data/types'
import { renderPlaceholderRows, StoryRow } from '@/features/channels/classic/lists/StoryRow'
import { FeedListView } from '@/features/feed/FeedListView'
import FindTrendingStoriesQuery from '@/features/home/operations/FindTrendingStoriesQuery'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'

interface Props {
  /** The title of the tab. */
  tab: string
  /** Undefined on the tab for all channels. */
  channel?: Channel
}

type Data = Partial<FindTrendingStories & FindTrendingStoriesByChannelSlug>
type Variables = FindTrendingStoriesVariables & { channelSlug?: string }

const PAGE_SIZE = 15

/** The trending stories of one tab. */
export function TrendingView({ tab, channel }: Props) {
  const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
  const { Track, trackEvent } = useTracking({
    card: CardTypes.STORY_LIST,
    context: {
      tab,
      card_position: 1,
      card_name: CardNames.REGULAR_STORY,
      additional_info: channel?.id,
    },
  })
  const { query, queryByChannelSlug, defaultContext } = FindTrendingStoriesQuery
  const feed = usePagedFeed<Data, Variables, StoryCursor>(
    { query: channel ? queryByChannelSlug : query, defaultContext },
    {
      variables: { size: PAGE_SIZE, cursorType: 'PAGE', channelSlug: channel?.slug },
      context: { persistedQuery: true },
      getPage: data => data.FindTrendingStoriesByChannelSlug ?? data.FindTrendingStories,
      getNextCursor: upToPage(5),
      onNextPage: () => trackEvent({ name: EventTypes.AUTO_LOAD_MORE }),
    },
  )

  const rows = getUniqueEntries(feed.entries).map(({ entry, index }) => (
    <StoryRow
      key={entry.id}
      flashListItemType="feed"
      qaTag={`news-card-trending-${channel?.slug ?? 'semua'}-${index}`}
      story={entry}
      scrollTrackHistory={scrollTrackHistory}
      trackingData={{
        objectIndex: index,
        cardType: CardTypes.STORY_LIST,
        cardName: CardNames.REGULAR_STORY,
        additionalInfo: channel?.id,
      }}
    />
  ))
  return (
    <Track>
      <FeedListView
        listKey="trending"
        estimatedItemSize={100}
        feed={feed}
        elements={feed.loading && rows.length === 0 ? renderPlaceholderRows(PAGE_SIZE) : rows}
      />
    </Track>
  )
}
