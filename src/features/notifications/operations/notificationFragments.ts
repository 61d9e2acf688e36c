import { gql } from '@/core/data/gql'
import { collectionSimpleFragment } from '@/core/records/collection'
import { commentNotificationFragment } from '@/core/records/commentNotification'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { storyMiniFragment } from '@/core/records/story'
import {
  publisherUserFragment,
  simplePublisherFragment,
  simpleUserFragment,
} from '@/core/records/user'
import { videoStoryFragment } from '@/core/records/video'
import { dailyDigestFragment } from '@/features/home/operations/dailyDigestFragment'

export const publisherUserInvitationFragment = gql`
  fragment PublisherUserInvitation on PublisherUserInvitation {
    __typename id
    publisherObject: publisher { ...SimplePublisher }
    email userID
    user { ...SimpleUser }
    statusJoin level createdAt
  }
  ${simplePublisherFragment}
  ${simpleUserFragment}
`

const storyPublicationSubmissionFragment = gql`
  fragment NotificationStoryPublicationSubmission on StoryPublicationSubmission {
    __typename id status verdict
    draft {
      __typename id title slug
      attributes { __typename isShowOnWeb isShowOnApp }
    }
    story { __typename id title slug isShowOnWeb isShowOnApp }
    remark createdAt
  }
`

export const notificationFragment = gql`
  fragment Notification on Notification {
    __typename id createdAt objectType isSeen
    actionObject {
      ... on Report { id description type userID }
    }
    object {
      ... on PinnedComment {
        pinnedBy
        pinnedObject { ...CommentNotification }
      }
      ... on Story { ...StoryMini }
      ... on Comment { ...CommentNotification }
      ... on User { ...SimpleUser }
      ... on DailyDigest { ...DailyDigest }
      ... on PublisherUserInvitation { ...PublisherUserInvitation }
      ... on StoryPublicationSubmission { ...NotificationStoryPublicationSubmission }
      ... on PublisherUser { ...PublisherUser }
      ... on VideoStory { ...VideoStory }
      ... on Collection { ...CollectionSimple }
      ... on ScheduledDraft {
        draft { id title }
        story { id title }
        schedule { scheduledFor }
      }
    }
    toUser { ...SimpleUser }
    fromUser { ...SimpleUser }
    actionID actionType
  }
  ${commentNotificationFragment}
  ${storyMiniFragment}
  ${simpleUserFragment}
  ${dailyDigestFragment}
  ${publisherUserInvitationFragment}
  ${storyPublicationSubmissionFragment}
  ${publisherUserFragment}
  ${videoStoryFragment}
  ${collectionSimpleFragment}
`

export const notificationCursorFragment = gql`
  fragment NotificationCursor on NotificationCursor {
    __typename
    edges { ...Notification }
    cursorInfo { ...CursorInfo }
  }
  ${notificationFragment}
  ${cursorInfoFragment}
`

export const unreadNotificationsFragment = gql`
  fragment UnreadNotifications on UnreadNotifications {
    all story activity
  }
`

export const notificationPreferenceTypeFragment = gql`
  fragment NotificationPreferenceType on NotificationPreferenceType {
    id slug name isActive
  }
`

export const notificationPreferenceWithChildrenTypeFragment = gql`
  fragment NotificationPreferenceWithChildrenType on NotificationPreferenceType {
    ...NotificationPreferenceType
    children { ...NotificationPreferenceType }
  }
  ${notificationPreferenceTypeFragment}
`
