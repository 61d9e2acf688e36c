import PushNotificationIOS from '@react-native-community/push-notification-ios'
import type { AppBadge } from './types'

export * from './types'

export const appBadge: AppBadge = {
  set: count => PushNotificationIOS.setApplicationIconBadgeNumber(count),
}
