import type { LoadedStory } from '@/core/records/useStoryHandler'
import { StoryTypes } from '@/tracking/constants'

/** The story's fields in the events about its sponsor. */
export function getSponsorTrackingContext({
  id,
  isShowOnApp,
  isShowOnWeb,
  collection,
}: LoadedStory) {
  const isPremium = collection?.category === 'LORVANTAPLUS'
  const type = isPremium ? StoryTypes.LORVANTA_PLUS : StoryTypes.REGULAR
  return {
    source: id,
    story_id: id,
    story_type: isShowOnApp && !isShowOnWeb ? StoryTypes.APP_ONLY : type,
  }
}
