import type { Notification } from '@/core/data/types'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { ProfileTypes } from '@/tracking/constants'
import { isReport, subjectOf } from '../subject'

export interface ProfileData {
  /** The first segment of a profile's path; for invitations and reports a label. */
  author: string
  id: string
  type: string
}

const { PUBLISHER, USER } = ProfileTypes

/** The user or publisher in the row's events. */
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
