import type { ComponentType } from 'react'
import type { Collection } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import TrendingStoriesView from '@/features/channels/classic/lists/TrendingStoriesView'
import { HorizontalVideoListView } from '@/features/media/classic/video/HorizontalVideoListView'
import { CollectionHeaderView } from '@/features/premium/classic/CollectionHeaderView'
import { CollectionHorizontalListView } from '@/features/premium/classic/CollectionHorizontalListView'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import { RunningNewsCompartment } from '@/features/running-news/classic/RunningNewsCompartment'
import { StoryWidgetRenderer } from '@/features/widgets/classic/StoryWidgetRenderer'
import { useTranslation } from '@/shell/texts'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Heading, Separator, View } from '@/uikit'
import { getWithheldRow } from '../getWithheldRow'
import type { StoryRow } from '../StoryRow'
import { useStoryViewContext } from '../StoryViewContext'
import { orderFooterSections, type SectionKind } from './orderFooterSections'
import { PrevNextStories } from './PrevNextStories'
import { RelatedStoriesView } from './RelatedStoriesView'
import { CommentsSection } from './storyComments'

/** The sections below a story, as rows of the page's list. */
export function useStoryFooterSections(story: LoadedStory): StoryRow[] {
  const view = useStoryViewContext()
  const { isBreakingNews, isLorvantaPlus, disableComment } = view
  const slug = story.collection?.slug ?? ''
  const collection =
    useFindCollectionBySlugQuery({ variables: { slug }, skip: !isLorvantaPlus || !slug }).data
      ?.FindCollectionBySlug ?? undefined
  const kinds = orderFooterSections({
    isRunningNews: isBreakingNews,
    isPremium: isLorvantaPlus,
    hasChannel: Boolean(story.channel),
    hasCollection: Boolean(collection?.id),
    // A reader who may not see the story doesn't see its comments either.
    hasComments: !disableComment && !getWithheldRow(story, view),
  })
  return kinds
    .map(kind => sections[kind])
    .map(({ flashListItemType, Section }, index) => ({
      type: flashListItemType,
      node: <Section story={story} collection={collection} position={index + 1} />,
      footerTrackInfo: { position: index + 1 },
    }))
}

interface SectionProps {
  story: LoadedStory
  /** Only for a premium story. */
  collection?: Collection
  /**
   * The number of this section below the story, from 1. `ScrollTracking` sends the cards' impressions when the list
   * reports that the section with this number is visible.
   */
  position: number
}

function RelatedRunningNewsStories({ story, position }: SectionProps) {
  const { isBreakingNews, loading } = useStoryViewContext()
  return (
    <RunningNewsCompartment
      position="DETAIL_STORY"
      index={position}
      cardPositionIndex={1}
      story={story}
      isRunningNewsStory={isBreakingNews}
      isRefreshing={loading}
      followButtonPosition="TOP"
    />
  )
}

function RelatedStories({ story, position }: SectionProps) {
  const { isDeletedStory, loading } = useStoryViewContext()
  return (
    <View marginBottom={8}>
      {!isDeletedStory && (
        <RelatedStoriesView storyID={story.id} index={position} forceLoading={loading} />
      )}
    </View>
  )
}

const StoryWidgets = ({ story, position }: SectionProps) =>
  !story.isCleanView && (
    <View marginBottom={8}>
      <StoryWidgetRenderer channelID={story.channel?.id ?? ''} story={story} index={position} />
    </View>
  )

const trendingConfig = new Set([
  'DISABLE_TITLE_ELLIPSIS',
  'DISABLE_INDEX',
  'GENERAL CONTENT',
] as const)

function Trending({ story, position }: SectionProps) {
  return (
    <View marginY={8}>
      <TrendingStoriesView
        key={story.id}
        articleId={story.id}
        channel={story.channel}
        config={trendingConfig}
        shouldFetchFromNetwork
        cardPositionIndex={3}
        index={position}
        userAliasID={useTrackerConsumer().userIdentity?.userAliasId}
      />
    </View>
  )
}

const VideoStorySection = ({ position }: SectionProps) => (
  <HorizontalVideoListView placementIndex={position} />
)

const LorvantaPlusCollections = ({ position }: SectionProps) => (
  <CollectionHorizontalListView
    fixedWidth
    shouldSingleFetch
    index={position}
    cardPositionIndex={3}
  />
)

function RelatedLorvantaPlusStories({ collection }: SectionProps) {
  const { t } = useTranslation()
  const count = collection?.storiesCount ?? 0
  return (
    <View backgroundColorScheme="secondary">
      <CollectionHeaderView hideCover collection={collection} />
      <View paddingX={20} paddingTop={8}>
        <Heading variant="red">
          {t('collection:count.content.list', { count, defaultValue: '{{count}} Konten' })}
        </Heading>
      </View>
      <Separator />
    </View>
  )
}

const PrevNextSection = ({ story, collection, position }: SectionProps) =>
  collection && <PrevNextStories story={story} collection={collection} index={position} />

interface Section {
  flashListItemType: string
  Section: ComponentType<SectionProps>
}

const sections: Record<SectionKind, Section> = {
  RELATED_RUNNING_NEWS: {
    flashListItemType: 'related_running_news',
    Section: RelatedRunningNewsStories,
  },
  RELATED_STORIES: { flashListItemType: 'related_stories', Section: RelatedStories },
  WIDGET: { flashListItemType: 'widget_detail_story', Section: StoryWidgets },
  TRENDING: { flashListItemType: 'trending_stories', Section: Trending },
  VIDEO_STORY: { flashListItemType: 'video_story', Section: VideoStorySection },
  LORVANTA_PLUS: { flashListItemType: 'collection_view', Section: LorvantaPlusCollections },
  RELATED_LORVANTA_PLUS_STORIES: {
    flashListItemType: 'collection_header',
    Section: RelatedLorvantaPlusStories,
  },
  PREV_NEXT_STORY: { flashListItemType: 'prev_next_story', Section: PrevNextSection },
  COMMENTS: { flashListItemType: 'comment_section', Section: CommentsSection },
}
