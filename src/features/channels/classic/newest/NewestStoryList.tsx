import { useState } from 'react'
import type { StoryMini } from '@/core/data/types'
import { FeedBox } from '@/features/feed/classic/FeedBox'
import { DefaultNewsCardPlaceholder } from '@/features/feed/DefaultNewsCardPlaceholder'
import type { FeedListOptions, ScrollableList } from '@/features/feed/FeedList'
import { FeedListView } from '@/features/feed/FeedListView'
import type { InjectedElement } from '@/features/feed/mergeFeedRows'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { HorizontalVideoListView } from '@/features/media/classic/video/HorizontalVideoListView'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'

interface Props {
  stories: StoryMini[]
  loading: boolean
  highlightedStoryCount: number
  /** Called when a highlighted story is opened. */
  disableHighlight: () => void
  listViewRef: (list: ScrollableList | null) => void
  setTriggerRefresh: (refresh: () => void) => void
  onRefresh: () => void
  onFetchMore?: () => void
  onScroll: FeedListOptions['onScroll']
}

export function NewestStoryList({ stories, disableHighlight, ...list }: Props) {
  const { loading, highlightedStoryCount } = list
  const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
  const cards = stories.map((story, index) => (
    <NewsCardView
      key={story.id}
      flashListItemType="feed"
      qaTag={`news-card-${index}`}
      variant="REGULAR"
      showSeparator
      story={story}
      trackingData={{ cardIndex: 0, objectIndex: index }}
      scrollTrackHistory={scrollTrackHistory}
      highlighted={index < highlightedStoryCount}
      onNavigate={index < highlightedStoryCount ? disableHighlight : undefined}
    />
  ))
  const isFirstLoading = loading && cards.length === 0
  return (
    <FeedListView
      {...list}
      listKey="news"
      estimatedItemSize={90}
      elements={isFirstLoading ? placeholders : cards}
      hasSkeletons={isFirstLoading}
      injectionElements={cards.length > 0 ? videos : undefined}
    />
  )
}

const placeholders = Array.from({ length: 10 }, (_, index) => (
  <DefaultNewsCardPlaceholder key={String(index)} />
))

const videos: InjectedElement[] = [
  [
    5,
    <FeedBox key="videos" flashListItemType="channel-video-story-list">
      <HorizontalVideoListView
        headingPadding={12}
        placementIndex={5}
        cardPositionIndex={5}
        thresholdSize={5}
        containerPadding={0}
      />
    </FeedBox>,
  ],
]
