import type { ApolloCache } from '@apollo/client'
import type { LikeObjectType } from '@/core/data/schemaTypes'
import type {
  CommentStats,
  IsCurrentUserLikeObjectIDAndObjectType,
  IsCurrentUserLikeObjectIDAndObjectTypeVariables,
} from '@/core/data/types'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'

/** Updates the cached like flag and count of an object, so that all screens show the same. */
export function writeLike(
  cache: ApolloCache,
  { objectID, objectType }: { objectID: string; objectType: LikeObjectType },
  { flag, count }: { flag?: boolean; count: number | ((known: number) => number) },
) {
  const recount = (known: number | null) =>
    typeof count === 'number' ? count : Math.max(count(known ?? 0), 0)
  if (flag !== undefined) {
    cache.writeQuery<
      IsCurrentUserLikeObjectIDAndObjectType,
      IsCurrentUserLikeObjectIDAndObjectTypeVariables
    >({
      query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
      variables: { objectID, objectType },
      data: { IsCurrentUserLikeObjectIDAndObjectType: flag },
    })
  }
  if (objectType === 'STORY' || objectType === 'QUICK_STORY' || objectType === 'VIDEO_STORY') {
    cache.modify({
      id: `StoryStatistic:${objectID}:${objectType}`,
      fields: { likeCount: recount },
    })
  }
  if (objectType === 'COMMENT') {
    cache.modify<{ stats: CommentStats | null }>({
      id: `Comment:${objectID}`,
      fields: {
        stats: stored =>
          stored && 'likeCount' in stored
            ? { ...stored, likeCount: recount(stored.likeCount) }
            : stored,
      },
    })
  }
}
