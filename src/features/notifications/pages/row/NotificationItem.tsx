import { memo } from 'react'
import type { Notification } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import {
  Avatar,
  AvatarHeader,
  formatDate,
  LabelLink,
  Text,
  useRelativeTimeText,
  useTheme,
  useUikit,
  View,
} from '@/uikit'
import { getAvatarTarget, getPicture } from './avatar'
import {
  generateNotificationAction,
  generateNotificationAvatarBadge,
  generateNotificationCaption,
  generateNotificationInfo,
  generateNotificationLink,
  generateNotificationName,
  generateProfileData,
} from './generators'
import NotificationTracking from './NotificationTracking'

interface Props {
  notification: Notification
  index: number
  trackingData: { tab: string; cardIndex: number }
  /** The reader hasn't seen the notification before. */
  highlighted?: boolean
  /** The row presents a story, a video or a collection. Other rows describe what somebody did. */
  isStorySection?: boolean
}

/**
 * Re-renders only if the notification's id or `index` changes. So an unseen notification stays highlighted after it was
 * marked as read.
 */
export const NotificationItem = memo(
  Row,
  (before, after) =>
    before.notification.id === after.notification.id && before.index === after.index,
)

function Row({ notification, index, trackingData, highlighted, isStorySection = false }: Props) {
  const { highlight } = useTheme().newsCard.background
  const { toCDN } = useUikit()
  const { object, createdAt } = notification
  const date = useRelativeTimeText(() => formatDate(createdAt, 'd MMM yyyy'))
  const path = generateNotificationLink(notification)
  const profile = generateProfileData(notification)
  const eventName = generateNotificationName(notification)

  return (
    <NotificationTracking notification={notification} objectIndex={index} {...trackingData}>
      {(trackOnNavigateTo, trackOnNavigateToAuthor, tracking) => {
        const trackAuthor = () => profile && trackOnNavigateToAuthor(profile)
        const trackCaption = () => {
          if (eventName === EventTypes.CLICK_PROFILE && profile) return trackAuthor()
          const name =
            eventName === EventTypes.CLICK_REJECTED_STORY
              ? eventName
              : getContentEvent(notification, isStorySection)
          if (name) trackOnNavigateTo(name, object)
        }
        const avatar = (
          <LabelLink
            to={getAvatarTarget(notification, isStorySection, path)}
            opacity={0.8}
            onClick={trackAuthor}
          >
            <Avatar
              qaTag="notification-avatar"
              square={isStorySection}
              src={getPicture(notification, isStorySection, url => toCDN(url, 'best', 240))}
              name={profile?.author.toUpperCase()}
              badge={generateNotificationAvatarBadge(notification)}
            />
          </LabelLink>
        )
        return (
          <View
            qaTag={`notif-item-${index}`}
            padding={12}
            backgroundColor={highlighted ? highlight : undefined}
          >
            <AvatarHeader
              to={path}
              onNavigateTo={trackCaption}
              image={avatar}
              name={<Text>{generateNotificationCaption(notification)}</Text>}
              description={generateNotificationInfo(notification)}
              info={
                <Text colorScheme="secondary" size="small">
                  {date}
                </Text>
              }
              action={generateNotificationAction(notification, trackAuthor, tracking)}
            />
          </View>
        )
      }}
    </NotificationTracking>
  )
}

function getContentEvent({ object }: Notification, isStorySection: boolean) {
  switch (object?.__typename) {
    case 'Story':
      return isStorySection ? EventTypes.CLICK_READ_STORY : EventTypes.CLICK_NOTIFICATION
    case 'VideoStory':
      return isStorySection ? EventTypes.CLICK_VIDEO_STORY : EventTypes.CLICK_NOTIFICATION
    case 'Collection':
      return EventTypes.CLICK_NOTIFICATION
  }
}
