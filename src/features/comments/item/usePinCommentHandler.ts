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

/** The comments whose pin is being changed. The dialog that asked for it is gone by then. */
const underWay = new Set<string>()

/** Lets the author of a story choose the comment that stands above all others. */
export function usePinCommentHandler({ id }: CompactComment) {
  const { storyId, storyType = 'STORY', scrollToTop } = useCommentContext()
  const { triggerAlert } = useAlert()
  const [sendPin] = usePinComment()
  const [sendUnpin, { client }] = useUnpinComment()
  const input = { storyID: storyId, commentID: id, userType: 'AUTHOR' } as const

  const show = (cache: ApolloCache, isPinned: boolean) =>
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
  const tell = (message: string) =>
    triggerAlert({ message, variant: 'success', position: 'sticky' })
  const tellUnpinned = () => tell(t('comment:unpin-alert-success'))
  // The request layer shows no dialog for these two.
  const onError = () => {
    const message = t('common:error.code-500-v2.content')
    triggerAlert({ message, variant: 'danger', position: 'sticky' })
  }

  const once = (send: () => Promise<unknown>) => () => {
    if (underWay.has(id)) return
    underWay.add(id)
    const end = () => underWay.delete(id)
    void send().then(end, end)
  }

  return {
    pin: once(() =>
      sendPin({
        variables: { pinComment: input },
        update: cache => show(cache, true),
        onCompleted: () => tell(t('comment:pin-alert-success')),
        onError,
      }).finally(scrollToTop),
    ),
    unpin: once(() =>
      sendUnpin({
        variables: { unpinComment: input },
        update: cache => show(cache, false),
        onCompleted: tellUnpinned,
        onError(error) {
          if (!isNotFound(error)) return onError()
          // An earlier try whose answer was lost can have taken the pin off.
          show(client.cache, false)
          tellUnpinned()
        },
      }),
    ),
  }
}
