import { isHeldForReplay } from '@/core/data/client/refusals'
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

/** Stays open after a failure, which the request layer tells about, but not above the login. */
export function DeleteCommentModal({ comment, onClose }: Props) {
  const { triggerAlert } = useAlert()
  const [deleteComment, { loading }] = useDeleteComment()

  const proceed = () => {
    if (loading) return
    void deleteComment({
      variables: { objectID: comment.id },
      optimisticResponse: {
        DeleteCommentByID: { ...comment, deletedAt: new Date().toISOString() },
      },
      update(cache, { data }) {
        if (!data?.DeleteCommentByID) return
        cache.modify({
          id: `Comment:${comment.id}`,
          fields: { deletedAt: () => new Date().toISOString() },
        })
      },
      onCompleted() {
        triggerAlert({
          message: t('comment:comment-deleted-successfully'),
          variant: 'success',
          position: 'sticky',
        })
        onClose()
      },
      onError: error => isHeldForReplay(error) && onClose(),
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
