/*
 * Chooses the card component by the type of a feed entry and gives each card the same index and
 * tracking data.
 */
import type { ReactElement } from 'react'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Placeholder } from '@/uikit2'
import { QuickStoryCardView } from '../cards/QuickStoryCardView'
import { StoryCardView } from '../cards/StoryCardView'
import type { StoryCardOptions } from '../cards/useComposeStoryMediaCardData'
import { VideoStoryCardView } from '../cards/VideoStoryCardView'
import type { FeedCardItem } from '../composers/feedItems'

interface Props {
  item: FeedCardItem
  index: number
  options?: StoryCardOptions
}

/** The card of a feed's entry, or its skeleton. */
export function FeedCard({ item, index, options }: Props): ReactElement {
  // Must come before the `switch`, since a placeholder has no story to pass to a card.
  if (item.value === PLACEHOLDER) return <Placeholder width="100%" ratio={[16, 9]} />
  // An entry without a position is tracked as card 1, object 1.
  const { cardPosition = 1, objectPosition = 1 } = item.position ?? {}
  const rowProps = {
    index,
    trackingData: { context: { card_position: cardPosition, object_position: objectPosition } },
  }
  // There is no default case: with `ReactElement` as the return type, a new item type without a
  // case is a type error under strict checks.
  switch (item.type) {
    case 'story':
      return <StoryCardView story={item.value} options={options} {...rowProps} />
    case 'quick-story':
      return <QuickStoryCardView quickStory={item.value} {...rowProps} />
    case 'video':
      return <VideoStoryCardView video={item.value} {...rowProps} />
  }
}
