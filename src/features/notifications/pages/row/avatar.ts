import type { Notification } from '@/core/data/types'
import { getStoryPath, getVideoStoryPath } from '@/core/records/cardRecords'
import { defaultNotificationPicture, generateAuthorImage } from './generators/generateAuthorImage'
import { generateProfileData } from './generators/generateProfileData'
import { isAction, isInvitation, isReport, runningNewsOf, subjectOf } from './subject'

/**
 * The path that the avatar opens: the story or video whose picture it shows, the profile of a user or publisher, or
 * else the row's own `path`.
 */
export function getAvatarTarget(notification: Notification, isStorySection: boolean, path: string) {
  const isImpersonal =
    isReport(notification) ||
    isInvitation(notification) ||
    runningNewsOf(notification) ||
    isAction(
      notification,
      'EDITORS_PICK',
      'PINNED_COMMENT',
      'REJECT_STORY_PUBLICATION_SUBMISSION',
      'APPROVE_STORY_PUBLICATION_SUBMISSION',
      'DELETE_STORY',
    )
  if (isImpersonal) return path
  const { object } = notification
  if (isStorySection && object?.__typename === 'Story') return getStoryPath(object)
  if (isStorySection && object?.__typename === 'VideoStory') return getVideoStoryPath(object)
  return `/${generateProfileData(notification)?.author ?? ''}`
}

export function getPicture(
  notification: Notification,
  isStorySection: boolean,
  resize: (url: string) => string,
) {
  const { object } = notification
  if (isStorySection && object?.__typename === 'Story') {
    return resize(object.leadMedia?.[0]?.externalURL ?? '')
  }
  if (isStorySection && object?.__typename === 'VideoStory') {
    return resize(object.video?.posterMedia?.externalURL ?? '')
  }
  const isFromPlatform =
    isReport(notification) ||
    (isAction(notification, 'EDITORS_PICK', 'DELETE_STORY') && subjectOf(notification, 'Story')) ||
    subjectOf(notification, 'PinnedComment')?.pinnedBy === 'ADMIN'
  return isFromPlatform ? defaultNotificationPicture : generateAuthorImage(notification)
}
