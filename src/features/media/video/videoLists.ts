import type { VideoStory } from '@/core/data/types'
import type { FeedVariables } from './buildQueryString'

/** Where a card stands, for its events. */
export interface CardPlace {
  /** In its list, from 0. */
  index?: number
  /** Of the enclosing carousel in the feed around it. */
  placementIndex?: number
  /** Of the enclosing block. */
  cardPosition?: number
  feedVariables?: FeedVariables
  triggerTrackKey?: string
  activeTopicName?: string
}

export const describePosition = ({ cardPosition, index = 0 }: CardPlace) => ({
  card_position: cardPosition === undefined ? null : cardPosition + 1,
  object_position: index + 1,
})

export const getImpressionID = (name: string, { feedVariables }: CardPlace) =>
  `${name}_${feedVariables ? JSON.stringify(feedVariables) : ''}_video_card`

export const getCataloguePath = (channelSlug?: string) =>
  channelSlug ? `/channel/${channelSlug}/video-story` : '/video-story'

/** A pinned video comes once more at its own date. */
export const withoutRepeats = (stories: readonly VideoStory[]) => [
  ...new Map(stories.map(story => [story.id, story])).values(),
]
