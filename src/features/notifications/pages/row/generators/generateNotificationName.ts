import type { Notification } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { subjectOf } from '../subject'

/** The name of the tracking event for a press on the row. */
export function generateNotificationName(notification: Notification) {
  const { actionType, objectType } = notification
  if (objectType === 'COMMENT' || actionType === 'COMMENT') return EventTypes.CLICK_READ_COMMENT
  if (objectType === 'STORY') return EventTypes.CLICK_READ_STORY
  if (subjectOf(notification, 'StoryPublicationSubmission')) {
    if (actionType === 'APPROVE_STORY_PUBLICATION_SUBMISSION')
      return EventTypes.CLICK_APPROVED_STORY
    if (actionType === 'REJECT_STORY_PUBLICATION_SUBMISSION') return EventTypes.CLICK_REJECTED_STORY
  }
  return EventTypes.CLICK_PROFILE
}
