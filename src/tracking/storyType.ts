/*
 * Derives the story type that events report from a story's collection category and from where the
 * story is shown.
 */
import { CollectionCategory } from '@/core/data/schemaTypes'
import { StoryTypes } from './constants'

interface StoryFlags {
  isLorvantaPlus?: boolean | null
  isRunningNews?: boolean | null
  isShowOnWeb?: boolean | null
  isShowOnApp?: boolean | null
}

/** The text that events send as `story_type`. */
export function generateStoryType({
  isLorvantaPlus,
  isRunningNews,
  isShowOnWeb,
  isShowOnApp,
}: StoryFlags) {
  // The order matters if both flags are set: `isLorvantaPlus` wins over `isRunningNews`.
  const type = isLorvantaPlus
    ? StoryTypes.LORVANTA_PLUS
    : isRunningNews
      ? StoryTypes.BREAKING_NEWS
      : StoryTypes.REGULAR
  // Only an explicit false counts as hidden on the web; null or undefined adds no suffix.
  // `getStoryReach` differs: with `isShowOnApp` true and `isShowOnWeb` null it returns `APP_ONLY`,
  // while here the plain type is returned.
  return isShowOnWeb === false && isShowOnApp ? `${type} & ${StoryTypes.APP_ONLY}` : type
}

export interface ClassifiedStory {
  collection?: { category?: string | null } | null
  isShowOnWeb?: boolean | null
  isShowOnApp?: boolean | null
}

export const generateStoryTypeFromStoryFragment = (story: ClassifiedStory) =>
  generateStoryType({
    isLorvantaPlus: story.collection?.category === CollectionCategory.LORVANTAPLUS,
    isRunningNews: story.collection?.category === CollectionCategory.RUNNING_NEWS,
    isShowOnWeb: story.isShowOnWeb,
    isShowOnApp: story.isShowOnApp,
  })

/** For events that report only whether a story can also be read on the web. */
export const getStoryReach = (story: StoryFlags | null | undefined) =>
  story?.isShowOnApp && !story.isShowOnWeb ? StoryTypes.APP_ONLY : StoryTypes.REGULAR
