import type { QuickStory } from '@/core/data/types'
import { Discussion, readOpeningParams } from '@/features/comments/pages/Discussion'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useOnReopen } from '@/navigation/useOnReopen'
import { useWindowSize } from '@/platform/window'
import { CardNames, CardTypes, EventTypes, PageTypes, StoryTypes } from '@/tracking/constants'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { Track, useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { HighlightedLinks } from '../../classic/HighlightedLinks'
import { RunningNewsCompartment } from '../../classic/RunningNewsCompartment'
import { useFindQuickStoryBySlugQuery } from '../../operations/FindQuickStoryBySlugQuery'
import { DeletedQuickStoryView } from '../DeletedQuickStoryView'
import { EntryCard } from './EntryCard'

/** The page of a quick story with its comments, in the classic interface. */
export default function QuickPostCommentpage() {
  const { slug = '' } = useRouteParams<'QuickPostDetailComment'>()
  const { data, previousData, loading, error, refetch } = useFindQuickStoryBySlugQuery({
    variables: { slug },
    // Refetched on each visit, because the newsroom may have corrected the story, and sent a push about the correction.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  useOnReopen(() => loading || refetch().catch(() => {}))
  // A shared link has only the end of the slug, and the comment buttons then open this page with the whole slug. The
  // story stays on the screen during that second query.
  const previousStory = previousData?.FindQuickStoryBySlug
  const story =
    data?.FindQuickStoryBySlug ?? (previousStory?.slug === slug ? previousStory : undefined)
  return (
    <Track part={{ page: PageTypes.DETAIL_QUICK_POST }}>
      {story ? (
        <QuickPost key={story.id} story={story} />
      ) : (
        <RecordFallback
          loading={loading}
          error={error}
          onRetry={refetch}
          placeholder={<NewsCardView variant="SMALL" hideFooter />}
        />
      )}
    </Track>
  )
}

function QuickPost({ story }: { story: QuickStory }) {
  const { id, collection, statistic, deletedAt } = story
  const openingParams = readOpeningParams(useRouteParams<'QuickPostDetailComment'>())
  const { height } = useWindowSize()
  const storyContext = {
    story_id: id,
    story_type: StoryTypes.QUICK_POST,
    additional_info: collection?.id,
  }
  useTracking({ context: storyContext }, { dispatchOnMount: true })
  if (deletedAt) return <DeletedQuickStoryView deletedAt={deletedAt} />

  const context = { source: id, ...storyContext }
  const pin = { pin_collection: collection?.isPinned ? 'yes' : 'no' }
  const counts = {
    comment_count: statistic?.commentCount ?? 0,
    like_count: statistic?.likeCount ?? 0,
  }
  const threadContext = { card_name: CardNames.INFORMATION_CARD, ...pin, ...context }
  const header = (
    <View paddingTop={12}>
      <TrackableItem
        id="quick-post-card"
        trackData={{
          name: EventTypes.USER_VIEW_STORY,
          card: CardTypes.SINGLE_CARD,
          context: { ...pin, ...context, ...counts },
        }}
      >
        <EntryCard
          entry={story}
          collectionSlug={collection?.slug ?? ''}
          shareContext={{ ...context, ...counts }}
          footer={{ context }}
        />
      </TrackableItem>
      <TrackableItem
        id="breaking-news-quick-story-detail"
        trackData={{
          name: EventTypes.SCROLL_VIEW_BREAKING_NEWS,
          card: CardTypes.BREAKING_NEWS_CARD,
          context: threadContext,
        }}
      >
        <RunningNewsCompartment
          index={2}
          cardPositionIndex={0}
          story={story}
          isRunningNewsStory
          position="DETAIL_QUICK_STORY"
          followButtonPosition="TOP"
          context={threadContext}
        />
      </TrackableItem>
    </View>
  )

  return (
    <View flex={1} backgroundColorScheme="primary">
      {collection?.highlightedMenus?.length ? (
        <HighlightedLinks
          index={0}
          position="STORY"
          highlights={[
            { title: collection.title, url: `/breakingnews/${collection.slug}` },
            ...collection.highlightedMenus,
          ]}
          collectionID={collection.id}
          trackingData={{ card: CardTypes.NAVBAR, context }}
        />
      ) : null}
      <Discussion {...openingParams} story={story} header={header} viewportHeight={height - 110} />
    </View>
  )
}
