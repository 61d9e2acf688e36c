import { InternalTags, MediaInternalTags } from '@/core/data/schemaTypes'
import type {
  MicroPublisher,
  MicroUser,
  SimpleDraft,
  SimplePublisher,
  SimpleScheduledDraft,
  SimpleUser,
  Story,
  StoryMicro,
} from '@/core/data/types'

/**
 * The records on cards. Screens query them with different fragments: a field is undefined if the fragment lacks it, and
 * null if it is empty.
 */
export interface Owned {
  author?: (MicroUser & Partial<SimpleUser>) | null
  publisher?: (MicroPublisher & Partial<SimplePublisher>) | null
}

type FurtherFields =
  | 'leadText'
  | 'customDescription'
  | 'metaDescription'
  | 'isDisableComment'
  | 'isDisableLike'
  | 'statistic'
  | 'productInfo'
  | 'headline'

export type CardStory = Omit<StoryMicro, keyof Owned> & Owned & Partial<Pick<Story, FurtherFields>>

export type CardDraft = SimpleDraft & Partial<Pick<SimpleScheduledDraft, 'scheduledDraft'>>

interface Addressed {
  author?: Pick<MicroUser, 'username'> | null
  publisher?: Pick<MicroPublisher, 'slug'> | null
}

/** The part before the slug in a path: the publisher's slug, or the author's username if there is no publisher. */
export const getOwnerSlug = ({ publisher, author }: Addressed) =>
  publisher?.slug || author?.username || ''

export const getStoryPath = (story: Addressed & { slug: string }) =>
  `/${getOwnerSlug(story)}/${story.slug}`

export const getCommentsPath = (story: Addressed & { slug: string }) =>
  `/${getOwnerSlug(story)}/response/${story.slug}`

export const getVideoStoryPath = (videoStory: Addressed & { id: string }) =>
  `/${getOwnerSlug(videoStory)}/video/${videoStory.id}`

/** The name, picture and badge on a card: the publisher's, or the author's if there is none. */
export function getOwner({ publisher, author }: Owned) {
  const { name, isVerified } = publisher ?? author ?? {}
  const picture = publisher ? publisher.avatarMedia : author?.profilePictureMedia
  return {
    name: name ?? '',
    picture: picture?.externalURL ?? '',
    isVerified: isVerified === true,
  }
}

interface Tagged {
  internalTags?: readonly string[] | null
}

export const hasDisturbingImage = (story: Tagged) =>
  Boolean(story.internalTags?.includes(InternalTags.HAS_DISTURBING_IMAGE))

export const isDisturbingImage = (media: Tagged) =>
  Boolean(media.internalTags?.includes(MediaInternalTags.IS_DISTURBING))
