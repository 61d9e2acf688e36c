import type { Notification } from '@/core/data/types'
import { FollowHandler } from '@/features/sharing/FollowHandler'
import { t } from '@/shell/texts'
import type { Tracking } from '@/tracking/layer'
import { Button } from '@/uikit'
import { AcceptInvitationPublisherMemberButton } from '../AcceptInvitationPublisherMemberButton'
import { subjectOf } from '../subject'

/** The button at the end of the row. Its `key` resets its state when the row is recycled. */
export function generateNotificationAction(
  notification: Notification,
  onFollowPress: (wasFollowing: boolean) => void,
  tracking: Tracking,
) {
  const { id, actionType, objectType, fromUser } = notification
  if (actionType === 'FOLLOW' && objectType === 'USER' && fromUser?.id) {
    return (
      <FollowHandler key={id} objectID={fromUser.id} objectType="USER">
        {(toggleFollow, isFollowing, loading) => (
          <Button
            size="small"
            qaTag="btn-follow"
            variant={isFollowing ? 'default' : 'primary'}
            disabled={loading}
            onClick={() => {
              onFollowPress(isFollowing)
              // `FollowHandler` shows the error.
              toggleFollow().catch(() => {})
            }}
          >
            {getFollowLabel(isFollowing, loading)}
          </Button>
        )}
      </FollowHandler>
    )
  }
  const invitation = subjectOf(notification, 'PublisherUserInvitation')
  return (
    invitation && (
      <AcceptInvitationPublisherMemberButton
        key={id}
        notification={notification}
        invitation={invitation}
        tracking={tracking}
      />
    )
  )
}

function getFollowLabel(isFollowing: boolean, loading: boolean) {
  if (loading) return t('common:loading-simple', 'Memuat')
  return isFollowing ? t('common:followed', 'Diikuti') : t('common:follow', 'Ikuti')
}
