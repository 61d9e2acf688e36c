import type { ReactElement } from 'react'
import type { FeedSectionItem } from '../composers/feedItems'
import { MostCommentStoriesHorizontalView } from '../sections/MostCommentStoriesHorizontalView'
import { RecommendedPollingStoryView } from '../sections/RecommendedPollingStoryView'
import { TopicSectionView } from '../sections/TopicSectionView'
import { TopicsCarouselCompartment } from '../sections/TopicsCarouselCompartment'
import { TrendingUgcHorizontalListView } from '../sections/TrendingUgcHorizontalListView'
import { VideoStorySectionView } from '../sections/VideoStorySectionView'

/** Renders the sections that several screens have. */
export function FeedSection({
  item,
  index,
}: {
  item: FeedSectionItem
  index: number
}): ReactElement {
  const section = { index, trackingData: { cardPosition: item.position?.cardPosition ?? 1 } }
  switch (item.type) {
    case 'topic':
      return <TopicSectionView topic={item.value} {...section} />
    case 'channel-topics':
      return (
        <TopicsCarouselCompartment topics={item.value} headerTitle="Simak berbagai topik pilihan" />
      )
    case 'most-comment-stories':
      return <MostCommentStoriesHorizontalView contents={item.value} {...section} />
    case 'video-recommendation':
      return (
        <VideoStorySectionView video={item.value} headerTitle="Tonton video populer" {...section} />
      )
    case 'story-polling':
      return <RecommendedPollingStoryView story={item.value} {...section} />
    case 'trending-ugc':
      return <TrendingUgcHorizontalListView contents={item.value} {...section} />
  }
}
