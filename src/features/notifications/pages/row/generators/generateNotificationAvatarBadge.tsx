import type { Notification } from '@/core/data/types'
import { Badge, type PaletteName } from '@/uikit'
import { isAboutPost, isInvitation } from '../subject'

export function generateNotificationAvatarBadge(notification: Notification) {
  const { actionType, objectType } = notification
  if (isInvitation(notification)) return badge('mail', 'blueDark')
  switch (actionType) {
    case 'REPORT':
      return isAboutPost(notification) && badge('info', 'red')
    case 'LIKE':
      return isAboutPost(notification) && badge('like', 'red')
    case 'FOLLOW':
      return objectType === 'USER' && badge('following', 'cyan')
    case 'PINNED_COMMENT':
      return badge('comment', 'blue')
    case 'COMMENT':
      return isAboutPost(notification) && badge('comment', 'blue')
    case 'MENTION':
      return objectType === 'COMMENT' && badge('comment', 'blue')
    case 'APPROVE_STORY_PUBLICATION_SUBMISSION':
      return badge('edit-line', 'green')
    case 'DELETE_STORY':
    case 'REJECT_STORY_PUBLICATION_SUBMISSION':
      return badge('edit-line', 'red')
  }
}

const badge = (icon: string, color: PaletteName) => <Badge icon={icon} backgroundColor={color} />
