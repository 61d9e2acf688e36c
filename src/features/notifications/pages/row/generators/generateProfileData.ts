import type { Notification } from '@/core/data/types'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { ProfileTypes } from '@/tracking/constants'
import { isReport, subjectOf } from '../subject'

export interface ProfileData {
  /** The first segment of the profile's path. For an invitation the publisher's name, for a report "Seseorang". */
  author: string
  id: string
  type: string
}

const { PUBLISHER, USER } = ProfileTypes

/** The user or publisher that the row is about, for its avatar and its tracking events. */
export function generateProfileData(notification: Notification): ProfileData | undefined {
  const content = subjectOf(notification, 'Story', 'VideoStory')
  if (content) {
    const { publisher, author } = content
    // Publishers in group "0" represent a single user.
    const type = publisher && publisher.publisherGroupID !== '0' ? PUBLISHER : USER
    return { author: getOwnerSlug(content), id: (publisher ?? author)?.id ?? '', type }
  }
  const inviter = subjectOf(notification, 'PublisherUserInvitation')?.publisherObject
  if (inviter) return { author: inviter.name ?? '', id: inviter.id, type: PUBLISHER }
  if (isReport(notification)) return { author: 'Seseorang', id: '', type: PUBLISHER }
  const { fromUser } = notification
  return fromUser ? { author: fromUser.username ?? '', id: fromUser.id, type: USER } : undefined
}
