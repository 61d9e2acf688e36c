import type { VideoStory } from '@/core/data/types'
import type { FeedVariables } from './buildQueryString'

/** The position of a card, for its tracking events. */
export interface CardPosition {
  /** The index in its list, from 0. */
  index?: number
  /** The index of the surrounding carousel in its feed. */
  placementIndex?: number
  /** The index of the surrounding section. */
  cardPosition?: number
  feedVariables?: FeedVariables
  triggerTrackKey?: string
  activeTopicName?: string
}

export const getPositionTrackingContext = ({ cardPosition, index = 0 }: CardPosition) => ({
  card_position: cardPosition === undefined ? null : cardPosition + 1,
  object_position: index + 1,
})

export const getImpressionID = (name: string, { feedVariables }: CardPosition) =>
  `${name}_${feedVariables ? JSON.stringify(feedVariables) : ''}_video_card`

export const getCataloguePath = (channelSlug?: string) =>
  channelSlug ? `/channel/${channelSlug}/video-story` : '/video-story'

/** A pinned video is in the list twice: at the top, and at its own date. */
export const getUniqueStories = (stories: readonly VideoStory[]) => [
  ...new Map(stories.map(story => [story.id, story])).values(),
]
