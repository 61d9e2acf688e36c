import { type ReactNode, useState } from 'react'
import { getUniqueEntries } from '@/core/data/paging/usePagedFeed'
import type { StoryMini } from '@/core/data/types'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardNames } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'

interface Props {
  unifierListData: readonly StoryMini[]
  /** The `cardIndex` in the events of the first nine stories, of the next nine, and of all others. */
  cardPositionIndex: readonly [number, number, number]
  highlighted?: boolean
  children: (cards: FeedElement[]) => ReactNode
}

/** Calls `children` with the cards of the reader's personalised stories, or with skeletons until these have loaded. */
export function UnifierFlatListMap(props: Props) {
  const { unifierListData, cardPositionIndex, highlighted, children } = props
  const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
  if (unifierListData.length === 0) return children(placeholders)

  const cards = getUniqueEntries(unifierListData).map(({ entry: story, index: objectIndex }) => (
    <NewsCardView
      key={story.id}
      flashListItemType="feed"
      variant="REGULAR"
      showSeparator
      highlighted={highlighted}
      qaTag={`personalisation-feed-card-${objectIndex}`}
      story={story}
      scrollTrackHistory={scrollTrackHistory}
      trackingData={{
        cardIndex: cardPositionIndex[Math.min(2, Math.floor(objectIndex / 9))],
        cardName: CardNames.RECOMMENDED_STORY,
        objectIndex,
        additionalInfo: story.channel?.id,
      }}
    />
  ))
  return children(cards)
}

const placeholders = Array.from({ length: 30 }, (_, index) => (
  <NewsCardView key={String(index)} variant="REGULAR" flashListItemType="feed" />
))
