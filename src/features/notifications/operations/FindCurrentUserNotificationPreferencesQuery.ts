import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindCurrentUserNotificationPreferences,
  FindCurrentUserNotificationPreferencesVariables,
} from '@/core/data/types'
import { notificationPreferenceWithChildrenTypeFragment } from './notificationFragments'

const query = gql`
  query findCurrentUserNotificationPreferences {
    FindCurrentUserNotificationPreferences { ...NotificationPreferenceWithChildrenType }
  }
  ${notificationPreferenceWithChildrenTypeFragment}
`

export default class FindCurrentUserNotificationPreferencesQuery extends Query<
  FindCurrentUserNotificationPreferences,
  FindCurrentUserNotificationPreferencesVariables
> {
  static query = query
}
