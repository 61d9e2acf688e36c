import { CardTypes, StoryTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { Separator, View } from '@/uikit'
import type { ThreadStory } from '../useFindPrevNextContentFeedByCollectionSlug'
import { useRunningNews } from '../useRunningNews'
import { describePin, type Position } from './compartment/placement'
import { RunningNewsHero } from './compartment/RunningNewsHero'
import { RunningNewsStories } from './compartment/RunningNewsStories'
import { useOnRefresh } from './compartment/useOnRefresh'
import { ViewMoreButton } from './compartment/ViewMoreButton'
import { HighlightedLinks } from './HighlightedLinks'

interface Props {
  /** The row of the list around it, under which its parts hear that they are in view. */
  index: number
  cardPositionIndex?: number
  position?: Position
  /** Names the thread, for a list in which several may be pinned. */
  slug?: string
  /** The one that is being read. */
  story?: ThreadStory | null
  isRunningNewsStory?: boolean
  /** "TOP" puts a small bell into the cover's corner, in place of a button under the text. */
  followButtonPosition?: string
  isRefreshing?: boolean
  /** What the page of a quick post adds to the events. */
  context?: Record<string, unknown>
}

/** One thread of breaking news: the story's own, or else the pinned one. */
export function RunningNewsCompartment(props: Props) {
  const { index, position, story, isRefreshing } = props
  const { collection, loading, refetch } = useRunningNews(story, props.slug)
  useOnRefresh(isRefreshing, () => refetch())
  if (!collection && !loading) return null

  const isDetailStory = position === 'DETAIL_STORY'
  const hasLinks = !position || position === 'CATALOGUE'
  return (
    <Track part={{ card: CardTypes.BREAKING_NEWS_CARD, context: describe(props) }}>
      <View backgroundColor="darkBlue60" marginTop={isDetailStory ? 40 : 0}>
        {hasLinks && collection && (
          <HighlightedLinks
            index={index}
            highlights={collection.highlightedMenus ?? []}
            collectionID={collection.id}
            trackingContext={describePin(position, collection)}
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

function describe({ position, context, cardPositionIndex, story }: Props) {
  if (position === 'DETAIL_QUICK_STORY') return context
  return {
    card_position: cardPositionIndex || 1,
    ...(position === 'DETAIL_STORY' && {
      story_id: story?.id,
      story_type: StoryTypes.BREAKING_NEWS,
    }),
  }
}
