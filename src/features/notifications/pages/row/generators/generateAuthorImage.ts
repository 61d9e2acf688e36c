import type { Notification } from '@/core/data/types'
import { settings } from '@/settings'
import { isAction, runningNewsOf, subjectOf } from '../subject'

export const defaultNotificationPicture = `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_96,ar_1:1/v1528706879/skbirxjjmi19ts9hhpdi.jpg`

export function generateAuthorImage(notification: Notification) {
  const { object, fromUser } = notification
  switch (object?.__typename) {
    case 'PublisherUserInvitation':
      return object.publisherObject?.avatarMedia?.externalURL ?? ''
    case 'StoryPublicationSubmission':
    case 'ScheduledDraft':
      return defaultNotificationPicture
  }
  const deleted = isAction(notification, 'DELETE_STORY') && subjectOf(notification, 'Story')
  if (deleted) {
    const isByPublisher = deleted.deletionInfo?.deleterType === 'PUBLISHER_WRITER'
    const picture = deleted.publisher?.avatarMedia?.externalURL
    return (isByPublisher && picture) || defaultNotificationPicture
  }
  return (
    fromUser?.profilePictureMedia?.externalURL ||
    runningNewsOf(notification)?.coverMedia?.externalURL
  )
}
