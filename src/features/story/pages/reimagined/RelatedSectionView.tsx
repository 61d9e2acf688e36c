import type { ReactNode } from 'react'
import type { QuickStory } from '@/core/data/types'
import { getCommentsPath } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { BreakingNewsCompartment } from '@/features/home/reimagined/sections/BreakingNewsCompartment'
import { ChannelStoriesSectionView } from '@/features/home/reimagined/sections/ChannelStoriesSectionView'
import { CommonCompartmentFooter } from '@/features/home/reimagined/sections/CommonCompartmentFooter'
import { RunningNewsCardView } from '@/features/home/reimagined/sections/RunningNewsCardView'
import { TopicSectionView } from '@/features/home/reimagined/sections/TopicSectionView'
import { TopicsCarouselCompartment } from '@/features/home/reimagined/sections/TopicsCarouselCompartment'
import { NotFoundView } from '@/navigation/NotFoundView'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { LoadMoreView, Placeholder, View } from '@/uikit2'
import type { RelatedSection } from './composeStorySections'
import { StoryCommentSection } from './StoryCommentSection'

interface Props {
  item: RelatedSection
  /** The section's index in the list. */
  index: number
  /** The story that is being read. */
  story: LoadedStory | QuickStory | null | undefined
  /** The comment to highlight on the comments' page. */
  highlightedCommentId?: string
}

/** A section below the text of a story or a quick story, with related content. */
export function RelatedSectionView({ item, index, story, highlightedCommentId }: Props): ReactNode {
  const { cardPosition = 1, objectPosition = 1 } = item.position ?? {}
  const section = { index, trackingData: { cardPosition } }
  switch (item.type) {
    case 'running-news-compartment-header':
      if (item.value === PLACEHOLDER) return <SectionSkeleton />
      return (
        <BreakingNewsCompartment
          index={index}
          collection={item.value}
          trackingData={{ context: { card_position: cardPosition } }}
        />
      )
    case 'running-news-content':
      return (
        <RunningNewsCardView
          index={index}
          content={item.value}
          currentRead={item.value.objectID === story?.id}
          trackingData={{
            context: { card_position: cardPosition, object_position: objectPosition },
          }}
        />
      )
    case 'running-news-footer':
      return (
        <CommonCompartmentFooter
          type="running-news"
          slug={item.value.slug}
          title={item.value.title ?? ''}
        />
      )
    case 'comment': {
      const query = highlightedCommentId
        ? `?highlighted_comment=${encodeURIComponent(highlightedCommentId)}`
        : ''
      const to = story ? getCommentsPath(story) + query : undefined
      return <StoryCommentSection total={item.value.total} to={to} />
    }
    case 'topics-compartment':
      if (item.value === PLACEHOLDER) return <SectionSkeleton />
      return (
        <TopicsCarouselCompartment topics={item.value} headerTitle="Simak berbagai topik pilihan" />
      )
    case 'channel-stories':
      if (item.value === PLACEHOLDER) return <SectionSkeleton />
      return <ChannelStoriesSectionView {...item.value} {...section} />
    case 'topic':
      if (item.value === PLACEHOLDER) return null
      return <TopicSectionView topic={item.value} {...section} />
    case 'story-load-more-section':
      return (
        <View paddingTop={20}>
          <LoadMoreView type="END" />
        </View>
      )
    case 'not-found':
      return <NotFoundView />
  }
}

export const SectionSkeleton = () => <Placeholder width="100%" ratio={[16, 9]} />
