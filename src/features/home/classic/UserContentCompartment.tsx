import type { StoryMini } from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, useTheme, View } from '@/uikit'
import { useFindTrendingUGCFeedQuery } from '../operations/FindTrendingUGCFeedQuery'
import { useFindUGCFeedQuery } from '../operations/FindUGCFeedQuery'
import { SectionHeading } from './SectionHeading'

/** The index of the feed's row that must be visible before the impressions of the cards are sent. */
const TRACKED_ROW = 24

const options = {
  variables: { size: 10, cursor: '1', cursorType: 'PAGE' },
  context: { persistedQuery: true },
} as const

/** One popular and one new story that readers have written. */
export function UserContentCompartment({ cardPositionIndex }: { cardPositionIndex: number }) {
  const { common } = useTheme()
  const { trackEvent } = useTracking()
  const popularFeed = useFindTrendingUGCFeedQuery(options)
  const newFeed = useFindUGCFeedQuery(options)
  const { popular, latest } = chooseUserStories(
    popularFeed.data?.FindTrendingUGCFeed?.edges,
    newFeed.data?.FindUGCFeed?.edges,
  )
  const hasFirstCard = Boolean(popular) || popularFeed.loading
  if (!hasFirstCard && !latest) return null

  const trackHeading = () =>
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.CARD_HEADER,
      context: { card_name: CardNames.USER_CONTENT, card_position: cardPositionIndex + 1 },
    })
  const trackingOf = (objectIndex: number, storyLabel: string) => ({
    objectIndex,
    storyLabel,
    cardType: CardTypes.STORY_LIST,
    cardName: CardNames.USER_CONTENT,
    cardIndex: cardPositionIndex,
  })

  return (
    <View paddingTop={8} backgroundColor={common.component.outline}>
      <View backgroundColor={common.component.background}>
        <SectionHeading to="/opini-cerita" title="Opini & Cerita" onClick={trackHeading} />
        {popular ? (
          <NewsCardView
            key={popular.id}
            variant="REGULAR"
            story={popular}
            index={TRACKED_ROW}
            qaTag="ugc-trending-story-item"
            label={popularLabel}
            trackingData={trackingOf(0, 'populer')}
          />
        ) : (
          popularFeed.loading && <NewsCardView variant="REGULAR" />
        )}
        {latest && (
          <>
            {hasFirstCard && (
              <View paddingX={12}>
                <Separator />
              </View>
            )}
            <NewsCardView
              key={latest.id}
              variant="REGULAR"
              story={latest}
              index={TRACKED_ROW}
              qaTag="ugc-feed-story-item"
              label={latestLabel}
              trackingData={trackingOf(1, 'terbaru')}
            />
          </>
        )}
      </View>
    </View>
  )
}

const popularLabel = new Set(['TRENDING'])
const latestLabel = new Set(['LATEST'])

/** The first popular and the first new story. If both are the same story, `latest` is the second new one. */
export function chooseUserStories(
  popularFeed: readonly StoryMini[] | undefined = [],
  newFeed: readonly StoryMini[] | undefined = [],
) {
  const popular = popularFeed[0] as StoryMini | undefined
  const latest = newFeed.slice(0, 2).find(({ id }) => id !== popular?.id)
  return { popular, latest }
}
