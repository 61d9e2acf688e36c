import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type {
  SetCurrentUserNotificationPreferences,
  SetCurrentUserNotificationPreferencesVariables,
} from '@/core/data/types'
import { notificationPreferenceWithChildrenTypeFragment } from './notificationFragments'

const mutation = gql`
  mutation setCurrentUserNotificationPreferences(
    $notificationPreferencesInput: [NotificationPreferenceTypeInput!]!
    $preserveSettingIfExists: Boolean
  ) {
    SetCurrentUserNotificationPreferences(
      notificationPreferencesInput: $notificationPreferencesInput,
      preserveSettingIfExists: $preserveSettingIfExists
    ) { ...NotificationPreferenceWithChildrenType }
  }
  ${notificationPreferenceWithChildrenTypeFragment}
`

export default class SetCurrentUserNotificationPreferencesMutation extends Mutation<
  SetCurrentUserNotificationPreferences,
  SetCurrentUserNotificationPreferencesVariables
> {
  static mutation = mutation
}
