import type { CompactComment } from '@/core/data/types'
import { CardTypes, ProfileTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import { getStoryReach } from '@/tracking/storyType'
import type { CommentItemData } from '@/uikit'

/** Converts a comment to the `data` prop of `CommentItem`. */
export function toItemData(comment: CompactComment, likeCount: number): CommentItemData {
  const { id, author, document, createdAt } = comment
  return {
    id,
    author: {
      name: author?.name ?? '',
      username: author?.username ?? '',
      avatar: author?.profilePictureMedia?.externalURL,
      info: { verified: author?.isVerified },
    },
    content: document?.document,
    createdAt,
    likeCount,
  }
}

/** The context for all events inside a comment's row. */
export function toTrackingPart(
  { id, author, object }: CompactComment,
  index: number,
): TrackingPart {
  return {
    card: CardTypes.STORY_LIST,
    context: {
      additional_info: id,
      object_position: index + 1,
      profile_id: author?.id,
      profile_type: ProfileTypes.USER,
      story_id: object?.id,
      story_type: getStoryReach(object?.__typename === 'Story' ? object : undefined),
    },
  }
}

/** The id of the author of the story that a comment belongs to. This author may pin the comment. */
export function getObjectAuthorID({ object }: CompactComment): string | null | undefined {
  switch (object?.__typename) {
    case 'Story':
      return object.authorID
    case 'VideoStory':
    case 'QuickStory':
      return object.author?.id
  }
  return undefined
}
