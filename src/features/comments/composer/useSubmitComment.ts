import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { isHeldForReplay } from '@/core/data/client/refusals'
import type { CompactComment } from '@/core/data/types'
import { useCommentContext } from '../CommentContext'
import { keepUntilSent } from '../heldComments'
import { useCreateCommentMutation } from '../operations/CreateCommentMutation'
import { useGetRetriedNewCommentLoadingQuery } from '../operations/GetRetriedNewCommentLoadingQuery'
import { showSending, updateCacheComment } from '../updateCacheComment'
import { findOwnComment, getNewestTime } from './findOwnComment'

/**
 * Documents that were sent and not confirmed yet, also from a page that has closed meanwhile. Each
 * with the time of the newest comment that was there before.
 */
const unconfirmed = new Map<string, number>()

/**
 * Sends what was written. The text goes only once the comment stands; the request layer tells about
 * a failure.
 */
export function useSubmitComment() {
  const { storyId, storyType, repliedComment, reader, ...screen } = useCommentContext()
  const [createComment, { client }] = useCreateCommentMutation()
  const underWay = useGetRetriedNewCommentLoadingQuery({ variables: { storyID: storyId } })
  const isSending = Boolean(underWay.data?.GetRetriedNewCommentLoading)

  const submit = async (document: string, clear: () => void, mentionedUserIDs: string[]) => {
    if (isSending) return
    showSending(client, storyId, true)
    const comment = {
      storyID: storyId,
      storyType,
      document: { document, type: 'SLATEJS' as const },
      // Replies are one level deep.
      parentID: repliedComment ? repliedComment.parentID || repliedComment.id : null,
      mentionedUserIDs,
    }
    const finish = () => {
      unconfirmed.delete(document)
      clear()
      screen.closeReply(repliedComment)
    }
    const show = (created: CompactComment) => {
      finish()
      screen.highlight(created.id)
      if (!created.parentID) screen.scrollToTop()
    }
    const addToLists = (created?: CompactComment | null) =>
      updateCacheComment({
        comment: created,
        client,
        storyID: storyId,
        storyType: storyType ?? 'STORY',
      })

    // Of the last attempt perhaps only the answer was lost. Without a connection a lookup would only wait.
    const since = unconfirmed.get(document)
    if (since !== undefined && reader && ConnectionIndicatorHelper.isConnected) {
      const lookup = findOwnComment(client, reader.id, comment, since)
      const standing = await lookup.catch(() => undefined)
      if (standing) {
        addToLists(standing)
        return show(standing)
      }
    }
    unconfirmed.set(document, since ?? getNewestTime(client))
    void createComment({
      variables: { comment },
      update: (_cache, { data }) => addToLists(data?.CreateComment),
      onCompleted: ({ CreateComment: created }) => created && show(created),
      onError(error) {
        showSending(client, storyId, false)
        if (isHeldForReplay(error)) keepUntilSent(document, finish)
      },
    })
  }
  return { submit, isSending }
}
