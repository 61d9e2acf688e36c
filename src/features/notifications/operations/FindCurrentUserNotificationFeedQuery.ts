import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindCurrentUserNotificationFeed,
  FindCurrentUserNotificationFeedVariables,
} from '@/core/data/types'
import { notificationCursorFragment } from './notificationFragments'

const query = gql`
  query findCurrentUserNotificationFeed(
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
    $section: NotificationSection
    $filter: NotificationFilterInput
  ) {
    FindCurrentUserNotificationFeed(
      size: $size, cursorType: $cursorType, section: $section, cursor: $cursor,
      filter: $filter
    ) { ...NotificationCursor }
  }
  ${notificationCursorFragment}
`

/** Only reads the cache. Reading the whole feed from there would block a cheap phone for about a second. */
const queryIsSeen = gql`
  query findCurrentUserNotificationFeedIsSeen(
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
    $section: NotificationSection
    $filter: NotificationFilterInput
  ) {
    FindCurrentUserNotificationFeed(
      size: $size, cursorType: $cursorType, section: $section, cursor: $cursor,
      filter: $filter
    ) {
      edges { __typename id isSeen }
    }
  }
`

export default class FindCurrentUserNotificationFeedQuery extends Query<
  FindCurrentUserNotificationFeed,
  FindCurrentUserNotificationFeedVariables
> {
  static query = query
  static queryIsSeen = queryIsSeen
}
