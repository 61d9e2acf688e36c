import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindCurrentUserUnreadNotificationCountV2,
  FindCurrentUserUnreadNotificationCountV2Variables,
} from '@/core/data/types'
import { unreadNotificationsFragment } from './notificationFragments'

const query = gql`
  query FindCurrentUserUnreadNotificationCountV2 {
    FindCurrentUserUnreadNotificationCountV2 { ...UnreadNotifications }
  }
  ${unreadNotificationsFragment}
`

export default class FindCurrentUserUnreadNotificationCountV2Query extends Query<
  FindCurrentUserUnreadNotificationCountV2,
  FindCurrentUserUnreadNotificationCountV2Variables
> {
  static query = query
}
