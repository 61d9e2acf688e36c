import { lookUpOutcome } from '@/core/data/lookUpOutcome'
import type {
  CompactComment,
  CreateCommentVariables,
  GetRetriedNewCommentLoading,
} from '@/core/data/types'
import type { MentionText } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { useCreateCommentMutation } from '../operations/CreateCommentMutation'
import GetRetriedNewCommentLoadingQuery, {
  useGetRetriedNewCommentLoadingQuery,
} from '../operations/GetRetriedNewCommentLoadingQuery'
import { isSameComment, setPublished } from '../unsentComments'
import { showSending, updateCacheComment } from '../updateCacheComment'
import { findOwnComment, getNewestTime } from './findOwnComment'
import { useUnsentComment } from './useUnsentComment'

/**
 * Sends the comment. Its text stays in the field until the comment is published. If the request fails,
 * `failureDialogLink` shows an error.
 */
export function useSubmitComment() {
  const { storyId, storyType, repliedComment, reader, ...screen } = useCommentContext()
  const [createComment, { client }] = useCreateCommentMutation()
  const variables = { storyID: storyId }
  const sendingQuery = useGetRetriedNewCommentLoadingQuery({ variables })
  const isSending = Boolean(sendingQuery.data?.GetRetriedNewCommentLoading)
  const { unsent, store, getWriterID, ...field } = useUnsentComment()

  const submit = async (document: string, mentionedUserIDs: string[], typedText: MentionText) => {
    // Not `isSending`: the second of two quick taps can come before the next render.
    const { query } = GetRetriedNewCommentLoadingQuery
    const state = client.cache.readQuery<GetRetriedNewCommentLoading>({ query, variables })
    if (state?.GetRetriedNewCommentLoading) return
    showSending(client, storyId, true)
    const comment: CreateCommentVariables['comment'] = {
      storyID: storyId,
      storyType,
      document: { document, type: 'SLATEJS' },
      // Replies are one level deep.
      parentID: repliedComment ? repliedComment.parentID || repliedComment.id : null,
      mentionedUserIDs,
    }
    const previous = unsent.current
    const isRetry = previous && isSameComment(previous.comment, comment)
    const publishedAfter = isRetry ? previous.publishedAfter : getNewestTime(client)
    // Without a `reader` the session may have expired. The comment still belongs to the user who typed it.
    const writerID = reader?.id ?? (isRetry ? previous.writerID : getWriterID())
    store({ comment, writerID, typedText, repliedComment, publishedAfter })

    const showPublished = (created: CompactComment) => {
      setPublished(comment)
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

    // Read before `findOwnComment`, because another user can log in during that query.
    const context = { readerID: getWriterID() }
    // The previous attempt may have succeeded although its response was lost.
    if (isRetry && reader) {
      const existingComment = await lookUpOutcome(() =>
        findOwnComment(client, reader.id, comment, publishedAfter),
      )
      if (existingComment) {
        addToLists(existingComment)
        return showPublished(existingComment)
      }
    }
    void createComment({
      variables: { comment },
      context,
      update: (_cache, { data }) => addToLists(data?.CreateComment),
      onCompleted: ({ CreateComment: created }) => created && showPublished(created),
      onError: () => showSending(client, storyId, false),
    })
  }
  return { submit, isSending, ...field }
}
