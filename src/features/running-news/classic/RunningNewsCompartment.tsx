import { CardTypes, StoryTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { Separator, View } from '@/uikit'
import type { ThreadStory } from '../useFindPrevNextContentFeedByCollectionSlug'
import { useRunningNews } from '../useRunningNews'
import { getPinTrackingContext, type Position } from './compartment/placement'
import { RunningNewsHero } from './compartment/RunningNewsHero'
import { RunningNewsStories } from './compartment/RunningNewsStories'
import { useOnRefresh } from './compartment/useOnRefresh'
import { ViewMoreButton } from './compartment/ViewMoreButton'
import { HighlightedLinks } from './HighlightedLinks'

interface Props {
  /**
   * The index of the compartment's row in the list. `ScrollTracking` needs it to send events when a part is visible.
   */
  index: number
  cardPositionIndex?: number
  position?: Position
  /** The slug of the thread, for a page on which several can be pinned. */
  slug?: string
  /** The story that the reader has open. */
  story?: ThreadStory | null
  isRunningNewsStory?: boolean
  /** "TOP" shows a small bell in the corner of the cover instead of a button below the text. */
  followButtonPosition?: string
  isRefreshing?: boolean
  /** Added to the tracking events, but only on the page of a quick post. */
  context?: Record<string, unknown>
}

/** A thread of breaking news: the one with `slug`, or the one that the story belongs to, or else the pinned one. */
export function RunningNewsCompartment(props: Props) {
  const { index, position, story, isRefreshing } = props
  const { collection, loading, refetch } = useRunningNews(story, props.slug)
  useOnRefresh(isRefreshing, () => refetch())
  if (!collection && !loading) return null

  const isDetailStory = position === 'DETAIL_STORY'
  const hasLinks = !position || position === 'CATALOGUE'
  return (
    <Track part={{ card: CardTypes.BREAKING_NEWS_CARD, context: getTrackingContext(props) }}>
      <View backgroundColor="darkBlue60" marginTop={isDetailStory ? 40 : 0}>
        {hasLinks && collection && (
          <HighlightedLinks
            index={index}
            highlights={collection.highlightedMenus ?? []}
            collectionID={collection.id}
            trackingContext={getPinTrackingContext(position, collection)}
          />
        )}
        <RunningNewsHero
          collection={collection}
          index={index}
          position={position}
          followButtonPosition={props.followButtonPosition}
          context={props.context}
        />
        {isDetailStory && !props.isRunningNewsStory ? (
          <ViewMoreButton slug={collection?.slug} isOnDark />
        ) : (
          <RunningNewsStories
            index={index}
            collection={collection}
            story={story}
            position={position}
            isRefreshing={isRefreshing}
          />
        )}
        {!position && <Separator width={10} />}
      </View>
    </Track>
  )
}

function getTrackingContext({ position, context, cardPositionIndex, story }: Props) {
  if (position === 'DETAIL_QUICK_STORY') return context
  return {
    card_position: cardPositionIndex || 1,
    ...(position === 'DETAIL_STORY' && {
      story_id: story?.id,
      story_type: StoryTypes.BREAKING_NEWS,
    }),
  }
}
