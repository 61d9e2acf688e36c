import { memo, type ReactNode, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { Notification } from '@/core/data/types'
import { device } from '@/platform/device'
import { EventTypes } from '@/tracking/constants'
import {
  Avatar,
  AvatarHeader,
  formatDate,
  LabelLink,
  Text,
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
import { ModalFeatureOnlyOnDesktop } from './ModalFeatureOnlyOnDesktop'
import NotificationTracking from './NotificationTracking'
import { isAction } from './subject'

interface Props {
  notification: Notification
  index: number
  trackingData: { tab: string; cardIndex: number }
  /** Not seen before. */
  highlighted?: boolean
  /** The row offers a content, where others tell what somebody did. */
  isStorySection?: boolean
}

/** Draws again only for another notification, so what was new stays marked while it is shown. */
export const NotificationItem = memo(
  Row,
  (before, after) =>
    before.notification.id === after.notification.id && before.index === after.index,
)

function Row({ notification, index, trackingData, highlighted, isStorySection = false }: Props) {
  const { highlight } = useTheme().newsCard.background
  const { toCDN } = useUikit()
  const { id, object, createdAt } = notification
  const isIOS = device.systemName === 'ios'
  const path = generateNotificationLink(notification, isIOS)
  const profile = generateProfileData(notification)
  const eventName = generateNotificationName(notification)

  return (
    <NotificationTracking notification={notification} objectIndex={index} {...trackingData}>
      {(trackOnNavigateTo, trackOnNavigateToAuthor, tracking) => {
        const trackAuthor = () => profile && trackOnNavigateToAuthor(profile)
        const trackCaption = () => {
          if (eventName === EventTypes.CLICK_PROFILE && profile) return trackAuthor()
          const name = getContentEvent(notification, isStorySection)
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
        const header = (
          <View padding={12}>
            <AvatarHeader
              to={path}
              onNavigateTo={trackCaption}
              image={avatar}
              name={<Text>{generateNotificationCaption(notification)}</Text>}
              description={generateNotificationInfo(notification, isIOS)}
              info={
                <Text colorScheme="secondary" size="small">
                  {formatDate(createdAt, 'd MMM yyyy')}
                </Text>
              }
              action={generateNotificationAction(notification, trackAuthor, tracking)}
            />
          </View>
        )
        return (
          <View qaTag={`notif-item-${index}`} backgroundColor={highlighted ? highlight : undefined}>
            {isAction(notification, 'REJECT_STORY_PUBLICATION_SUBMISSION') ? (
              // The list recycles its rows, and an open notice mustn't pass to another one.
              <DesktopNoticeArea key={id} onOpen={() => trackOnNavigateTo(eventName, object)}>
                {header}
              </DesktopNoticeArea>
            ) : (
              header
            )}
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

function DesktopNoticeArea({ onOpen, children }: { onOpen: () => void; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false)
  const open = () => {
    setOpen(true)
    onOpen()
  }
  return (
    <>
      <TouchableOpacity accessible={false} onPress={open}>
        {children}
      </TouchableOpacity>
      {isOpen && <ModalFeatureOnlyOnDesktop onClose={() => setOpen(false)} />}
    </>
  )
}
