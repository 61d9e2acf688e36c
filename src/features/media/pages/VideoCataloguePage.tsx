/*
 * Connects the catalogue hook to a two-column feed. The optional slug from the route goes to the
 * hook and to a channel query, whose ID is added to tracking events and cards. Choosing a chip
 * passes the topic to the hook, records a page view and writes the tab into the route's
 * parameters, while the list's request for more is recorded before the next page is fetched. An
 * empty list shows placeholders while loading, then a retry button after a failure or a no-content
 * message.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { FeedListView } from '@/features/feed/FeedListView'
import { paramsOf, useRouteParams, useStackNavigation } from '@/navigation/routes'
import { useWindowSize } from '@/platform/window'
import { InvariantView } from '@/shell/InvariantView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { RetryButton } from '@/shell/RetryButton'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { VideoStoryCardView } from '../video/VideoStoryCardView'
import { useVideoCatalogue } from './videoCatalogue/useVideoCatalogue'
import { VideoTopicChips } from './videoCatalogue/VideoTopicChips'

const page = PageTypes.VIDEO_STORY_CATALOGUE
const LIST_KEY = 'video-catalogue'

/** All video stories, or those of a channel, in two columns below the topics. */
export default function VideoCataloguePage() {
  const { slug } = paramsOf({ params: useRouteParams<'Video' | 'VideoChannel'>() })
  const navigation = useStackNavigation()
  // Half the window less the 30 of horizontal margin that Cell adds. In a window 390 wide, a card
  // gets 390 / 2 - 30 = 165. Change this together with the margins in Cell, or the cards no longer
  // fit their columns.
  const width = useWindowSize().width / 2 - 30
  const catalogue = useVideoCatalogue(slug)
  const { stories, topics, topicSlug, loading } = catalogue
  // Without a slug the query is skipped, so channelID stays undefined. It is also undefined until
  // the answer arrives.
  const channelID = useFindChannelBySlugQuery({
    variables: { slug: slug ?? '' },
    context: { persistedQuery: true },
    skip: !slug,
  }).data?.FindChannelBySlug?.id

  // Falls back to 'all' when no topic is selected, and also when the slug isn't among the topics,
  // for instance before they have loaded.
  const getTopicName = (searchedSlug?: string) =>
    topics.find(topic => topic.slug === searchedSlug)?.name ?? 'all'
  const { Track, trackEvent } = useTracking({
    page,
    context: { card_type: CardTypes.VIDEO_STORY_CARD },
  })
  // The event's own context is taken out and merged, so that a caller's card_name survives next to
  // tab and additional_info.
  const track = (tab: string, { context, ...event }: TrackingPart) =>
    trackEvent({
      ...event,
      parent_page: page,
      context: { ...context, tab, additional_info: channelID },
    })
  // An effect event reads the current values without being a dependency, so the page view is sent
  // once on mount and not again when channelID arrives.
  const trackOpening = useEffectEvent(() => track('all', { name: EventTypes.PAGE_VIEW }))
  useEffect(() => trackOpening(), [])

  const selectTopic = (next?: string) => {
    // Tapping the active topic again must not count as another page view.
    if (next === topicSlug) return
    // The name comes from `next`, because topicSlug still has the previous topic in this render.
    const tab = getTopicName(next)
    catalogue.selectTopic(next)
    track(tab, { name: EventTypes.PAGE_VIEW })
    navigation.setParams({ tab })
  }
  const loadMore = () => {
    track(getTopicName(topicSlug), {
      name: EventTypes.AUTO_LOAD_MORE,
      card: CardTypes.VIDEO_STORY_CARD,
      context: { card_name: CardNames.VIDEO_STORY },
    })
    catalogue.fetchMore()
  }

  const feedVariables = { type: 'FindAll', variables: catalogue.variables } as const
  // Used only once loading has ended, since the empty component checks `loading` first.
  const withoutVideos = catalogue.hasFailed ? (
    <InvariantView>
      <View marginTop={20}>
        <RetryButton onRetry={catalogue.refresh} />
      </View>
    </InvariantView>
  ) : (
    <InvariantView type="no-content" />
  )
  return (
    <Track>
      <FeedListView
        listKey={LIST_KEY}
        triggerTrackKey={LIST_KEY}
        numColumns={2}
        estimatedItemSize={327}
        onEndReachedThreshold={0.25}
        hideSeparator
        loading={loading}
        elements={stories.map(story => (
          <Cell
            key={story.id}
            type="VIDEO_CARD"
            story={story}
            width={width}
            cardPosition={1}
            activeTopicName={getTopicName(topicSlug)}
            feedVariables={feedVariables}
            triggerTrackKey={LIST_KEY}
            additionalInfo={channelID}
            hidePinIcon={Boolean(slug)}
          />
        ))}
        headerComponent={
          <VideoTopicChips
            topics={topics}
            loading={catalogue.areTopicsLoading}
            hideDescription={Boolean(slug)}
            activeSelectedTopic={topicSlug}
            onSelectActiveTopic={selectTopic}
          />
        }
        emptyComponent={
          loading ? (
            <View flexDirection="row">
              <Cell type="PLACEHOLDER" width={width} index={0} />
              <Cell type="PLACEHOLDER" width={width} index={1} />
            </View>
          ) : (
            <View paddingX={24}>{withoutVideos}</View>
          )
        }
        additionalFooterComponent={
          stories.length > 0 && !catalogue.hasMore ? (
            <LoadMoreButton hasMore={false} style={{ marginBottom: 24 }} />
          ) : undefined
        }
        onRefresh={catalogue.refresh}
        onFetchMore={catalogue.hasMore ? loadMore : undefined}
      />
    </Track>
  )
}

/** `index` is passed by the list. */
function Cell(card: ComponentProps<typeof VideoStoryCardView> & { index?: number }) {
  // Even indexes are in the left column. Index 0 gets margins of 20 and 10, index 1 gets 10 and
  // 20, which leaves 20 at both screen edges and 20 between the cards. A missing index counts as
  // 0.
  const isLeft = (card.index ?? 0) % 2 === 0
  return (
    <View marginBottom={32} marginLeft={isLeft ? 20 : 10} marginRight={isLeft ? 10 : 20}>
      <VideoStoryCardView {...card} />
    </View>
  )
}
