import { plainHook } from '@/core/data/queryHooks'
import { useCommentContext } from '../CommentContext'
import FindCommentByIDQuery from '../operations/FindCommentByIDQuery'
import FindPinCommentByStoryIDQuery from '../operations/FindPinCommentByStoryIDQuery'

const usePin = plainHook(FindPinCommentByStoryIDQuery)
const useComment = plainHook(FindCommentByIDQuery)

/**
 * The comment that its author or the newsroom keeps on top. Without an answer there is none, and one
 * that its writer has deleted goes back to its place: nobody could take the pin away from it.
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
