import type { Notification } from '@/core/data/types'
import { DailyDigestCard } from '@/features/channels/digest/DailyDigestCard'
import { convertSectionToTabName, type Section } from '../../notificationSections'
import { generateNotificationCaption } from '../row/generators'
import { NotificationItem } from '../row/NotificationItem'

const contentKinds = ['Story', 'VideoStory', 'Collection']
const activityKinds = [
  'PinnedComment',
  'User',
  'Comment',
  'Story',
  'PublisherUserInvitation',
  'StoryPublicationSubmission',
  'ScheduledDraft',
  'VideoStory',
]

const isDigest = ({ object }: Notification) => object?.__typename === 'DailyDigest'

/** Only the newest digest is shown, above everything else. */
export const digestFirst = (notifications: readonly Notification[]) => [
  ...notifications.filter(isDigest).slice(0, 1),
  ...notifications.filter(notification => !isDigest(notification)),
]

/** Whether a notification has a row in the section's list. */
export const hasRowIn =
  (section: Section) =>
  (notification: Notification, _index: number, all: readonly Notification[]) =>
    notificationElements([notification], section).length > 0 &&
    (!isDigest(notification) || notification === all.find(isDigest))

export const notificationElements = (notifications: readonly Notification[], section: Section) =>
  notifications.flatMap((notification, index) => {
    const { id, object, isSeen } = notification
    if (!object) return []
    if (object.__typename === 'DailyDigest') {
      return (
        <DailyDigestCard
          key={id}
          summaryId={object.id}
          trackingData={{
            cardIndex: 1,
            position: 'notification',
            objectIndex: index,
            trigger: 'objectIndex',
          }}
        />
      )
    }
    const isStorySection = section === 'STORY' && contentKinds.includes(object.__typename)
    if (!isStorySection && !activityKinds.includes(object.__typename)) return []
    // Without a caption the row would only show a date.
    if (!generateNotificationCaption(notification)) return []
    return (
      <NotificationItem
        key={id}
        notification={notification}
        index={index}
        highlighted={!isSeen}
        isStorySection={isStorySection}
        trackingData={{ tab: convertSectionToTabName(section), cardIndex: 1 }}
      />
    )
  })
