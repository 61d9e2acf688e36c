import type { ApolloCache } from '@apollo/client'
import { isStoredForReplay } from '@/core/data/client/refusals'
import { isNotFound } from '@/core/data/errors'
import { mutationHook } from '@/core/data/queryHooks'
import type { CompactComment } from '@/core/data/types'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { ModalCard, Text } from '@/uikit'
import DeleteCommentByIDMutation from '../operations/DeleteCommentByIDMutation'

const useDeleteComment = mutationHook(DeleteCommentByIDMutation)

interface Props {
  comment: CompactComment
  onClose: () => void
}

/**
 * Asks whether to delete the comment. The dialog stays open after a failure, for which `failureDialogLink` shows an
 * error. It closes if the reader has to log in or agree to the terms first.
 */
export function DeleteCommentModal({ comment, onClose }: Props) {
  const { triggerAlert } = useAlert()
  const [deleteComment, { loading, client }] = useDeleteComment()

  const markDeleted = (cache: ApolloCache) =>
    cache.modify({
      id: `Comment:${comment.id}`,
      fields: { deletedAt: () => new Date().toISOString() },
    })
  const finish = () => {
    triggerAlert({
      message: t('comment:comment-deleted-successfully'),
      variant: 'success',
      position: 'sticky',
    })
    onClose()
  }

  const proceed = () => {
    if (loading) return
    void deleteComment({
      variables: { objectID: comment.id },
      optimisticResponse: {
        DeleteCommentByID: { ...comment, deletedAt: new Date().toISOString() },
      },
      update(cache, { data }) {
        if (data?.DeleteCommentByID) markDeleted(cache)
      },
      onCompleted: finish,
      onError(error) {
        if (isStoredForReplay(error)) return onClose()
        // An earlier attempt may have deleted the comment although its response was lost.
        if (!isNotFound(error)) return
        markDeleted(client.cache)
        finish()
      },
    })
  }

  return (
    <ModalCard
      width="90%"
      height="200px"
      title={t('comment:delete-comment')}
      onClose={onClose}
      actions={{
        cancel: { text: 'Batal', onClick: onClose },
        proceed: { text: 'Ya', onClick: proceed, disabled: loading },
      }}
    >
      <Text>{t('comment:delete-comment-confirmation')}</Text>
    </ModalCard>
  )
}
