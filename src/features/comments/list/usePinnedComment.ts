import { plainHook } from '@/core/data/queryHooks'
import { useCommentContext } from '../CommentContext'
import FindCommentByIDQuery from '../operations/FindCommentByIDQuery'
import FindPinCommentByStoryIDQuery from '../operations/FindPinCommentByStoryIDQuery'

const usePin = plainHook(FindPinCommentByStoryIDQuery)
const useComment = plainHook(FindCommentByIDQuery)

/**
 * The comment that the story's author or the newsroom has pinned. `pinned` is undefined if there is none or a request
 * has failed, and for a deleted comment, because nobody could unpin it.
 */
export function usePinnedComment() {
  const { storyId, storyType = 'STORY' } = useCommentContext()
  const pin = usePin({
    variables: { storyID: storyId, storyType },
    fetchPolicy: 'cache-and-network',
    context: { singleFetch: true },
  })
  const { pinnedBy, pinnedObject } = pin.data?.FindPinCommentByStoryID ?? {}
  const isPinned = Boolean(pinnedBy && pinnedObject?.isPinned)
  const { data } = useComment({
    variables: { commentID: pinnedObject?.id ?? '' },
    fetchPolicy: 'cache-and-network',
    skip: !isPinned,
  })
  const comment = isPinned ? data?.FindCommentByID : undefined
  return {
    loading: pin.loading,
    pinnedBy: pinnedBy ?? undefined,
    pinned: comment?.document?.document && !comment.deletedAt ? comment : undefined,
  }
}
