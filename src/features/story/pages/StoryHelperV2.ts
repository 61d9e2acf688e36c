import type { SimpleTopic } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { formatDate } from '@/uikit'

type StoryFields<Field extends keyof LoadedStory> = Pick<LoadedStory, Field>

const WEEK = 7 * 24 * 60 * 60 * 1000

/** Derives facts from a story's record, for the story pages of both interfaces. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers use the class's name
export class StoryHelperV2 {
  static isLorvantaPlus({ collection }: StoryFields<'collection'>) {
    return collection?.category === 'LORVANTAPLUS'
  }

  static isBreakingNews({ collection }: StoryFields<'collection'>) {
    return collection?.category === 'RUNNING_NEWS'
  }

  /** Whether a user of the platform wrote the story, and not the newsroom or a publisher. */
  static isUGC({ publisher, author }: StoryFields<'publisher' | 'author'>) {
    return !publisher && Boolean(author) && !author?.isInternal
  }

  static isInternalPublisher({ publisher }: StoryFields<'publisher'>) {
    return publisher?.organisation?.organisationType === 'INTERNAL_LORVANTA'
  }

  /** Also true for a story without a publisher. */
  static isExternalPublisher(story: StoryFields<'publisher'>) {
    return !StoryHelperV2.isInternalPublisher(story)
  }

  static isCleanView({ isCleanView }: StoryFields<'isCleanView'>) {
    return Boolean(isCleanView)
  }

  static isDeletedStory({ deletionInfo }: StoryFields<'deletionInfo'>) {
    return Boolean(deletionInfo)
  }

  static isPaidStory({ productInfo }: StoryFields<'productInfo'>) {
    return Boolean(productInfo)
  }

  /** Changed at least a week after it was written. */
  static isStoryUpdated({ createdAt, updatedAt }: StoryFields<'createdAt' | 'updatedAt'>) {
    if (!createdAt || !updatedAt) return false
    return new Date(updatedAt).getTime() - new Date(createdAt).getTime() >= WEEK
  }

  static getStoryDate(
    { publishedAt, updatedAt }: StoryFields<'publishedAt' | 'updatedAt'>,
    kind: 'PUBLISH' | 'UPDATE',
  ) {
    return formatDate(kind === 'PUBLISH' ? publishedAt : updatedAt, 'd MMMM yyyy H:mm', {
      withTimeZoneSuffix: true,
      withoutDistance: true,
    })
  }

  static getEditorsPickFromTopics(topics: readonly SimpleTopic[] | null | undefined) {
    return topics?.find(({ isEditorsPick }) => isEditorsPick)
  }
}
