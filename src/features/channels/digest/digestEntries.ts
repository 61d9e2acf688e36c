import type { DailyDigest, StoryMini } from '@/core/data/types'
import { CardNames, StoryTypes } from '@/tracking/constants'

type Stored = NonNullable<DailyDigest['stories']>[number]

export type DigestEntry = Stored & { story: StoryMini }

export interface DigestPosition {
  /** Counted from 1. */
  objectPos: number
  totalSummary: number
}

/** The digest's entries without those whose story has been removed since. */
export const withStories = (entries: DailyDigest['stories'] | undefined) =>
  (entries ?? []).filter((entry): entry is DigestEntry => Boolean(entry.story))

/** The `context` of the digest's events. */
export const getEntryTrackingContext = (
  { story }: DigestEntry,
  { objectPos, totalSummary }: DigestPosition,
) => ({
  card_name: CardNames.DIGEST_CARD,
  object_position: objectPos,
  total_object: totalSummary,
  story_id: story.id,
  story_type:
    story.isShowOnApp && story.isShowOnWeb === false ? StoryTypes.APP_ONLY : StoryTypes.REGULAR,
})
