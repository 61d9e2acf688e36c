import type { ApolloCache } from '@apollo/client'
import { isNotFound } from '@/core/data/errors'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  CompactComment,
  FindPinCommentByStoryID,
  FindPinCommentByStoryIDVariables,
} from '@/core/data/types'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { useCommentContext } from '../CommentContext'
import FindPinCommentByStoryIDQuery from '../operations/FindPinCommentByStoryIDQuery'
import PinCommentMutation from '../operations/PinCommentMutation'
import UnpinCommentMutation from '../operations/UnpinCommentMutation'

const usePinComment = mutationHook(PinCommentMutation)
const useUnpinComment = mutationHook(UnpinCommentMutation)

/**
 * The ids of comments with a pending pin or unpin mutation. Stored outside the hook, because `PinCommentModal` unmounts
 * before the response arrives.
 */
const pending = new Set<string>()

/** Pins a comment to the top of the list, or unpins it. Only the story's author may do that. */
export function usePinCommentHandler({ id }: CompactComment) {
  const { storyId, storyType = 'STORY', scrollToTop } = useCommentContext()
  const { triggerAlert } = useAlert()
  const [sendPin] = usePinComment()
  const [sendUnpin, { client }] = useUnpinComment()
  const input = { storyID: storyId, commentID: id, userType: 'AUTHOR' } as const

  const writePinToCache = (cache: ApolloCache, isPinned: boolean) =>
    cache.writeQuery<FindPinCommentByStoryID, FindPinCommentByStoryIDVariables>({
      query: FindPinCommentByStoryIDQuery.query,
      variables: { storyID: storyId, storyType },
      data: {
        FindPinCommentByStoryID: {
          __typename: 'PinnedComment',
          pinnedBy: 'AUTHOR',
          pinnedObject: { __typename: 'Comment', id, isPinned },
        },
      },
    })
  const showSuccess = (message: string) =>
    triggerAlert({ message, variant: 'success', position: 'sticky' })
  const showUnpinned = () => showSuccess(t('comment:unpin-alert-success'))
  // `failureDialogLink` shows no error for these two mutations.
  const onError = () => {
    const message = t('common:error.code-500-v2.content')
    triggerAlert({ message, variant: 'danger', position: 'sticky' })
  }

  const sendOnce = (send: () => Promise<unknown>) => () => {
    if (pending.has(id)) return
    pending.add(id)
    const removePending = () => pending.delete(id)
    void send().then(removePending, removePending)
  }

  return {
    pin: sendOnce(() =>
      sendPin({
        variables: { pinComment: input },
        update: cache => writePinToCache(cache, true),
        onCompleted: () => showSuccess(t('comment:pin-alert-success')),
        onError,
      }).finally(scrollToTop),
    ),
    unpin: sendOnce(() =>
      sendUnpin({
        variables: { unpinComment: input },
        update: cache => writePinToCache(cache, false),
        onCompleted: showUnpinned,
        onError(error) {
          if (!isNotFound(error)) return onError()
          // An earlier attempt may have unpinned the comment although its response was lost.
          writePinToCache(client.cache, false)
          showUnpinned()
        },
      }),
    ),
  }
}
