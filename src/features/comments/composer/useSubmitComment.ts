import { isHeldForReplay } from '@/core/data/client/refusals'
import { useCommentContext } from '../CommentContext'
import { keepUntilSent } from '../heldComments'
import { useCreateCommentMutation } from '../operations/CreateCommentMutation'
import { updateCacheComment } from '../updateCacheComment'

/**
 * Sends what was written. The text goes only once the comment stands; the request layer tells about
 * a failure.
 */
export function useSubmitComment() {
  const { storyId, storyType, repliedComment, ...screen } = useCommentContext()
  const [createComment, { loading, client }] = useCreateCommentMutation()

  const submit = (document: string, clear: () => void, mentionedUserIDs: string[]) => {
    if (loading) return
    const finish = () => {
      clear()
      screen.closeReply(repliedComment)
    }
    void createComment({
      variables: {
        comment: {
          storyID: storyId,
          storyType,
          document: { document, type: 'SLATEJS' },
          // Replies are one level deep.
          parentID: repliedComment ? repliedComment.parentID || repliedComment.id : null,
          mentionedUserIDs,
        },
      },
      update: (_cache, { data }) =>
        updateCacheComment({
          comment: data?.CreateComment,
          client,
          storyID: storyId,
          storyType: storyType ?? 'STORY',
        }),
      onCompleted({ CreateComment: comment }) {
        if (!comment) return
        finish()
        screen.highlight(comment.id)
        if (!comment.parentID) screen.scrollToTop()
      },
      onError(error) {
        if (isHeldForReplay(error)) keepUntilSent(document, finish)
      },
    })
  }
  return { submit, loading }
}
