import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics'
import { quietly } from '../firebase'
import type { Analytics } from './types'

export * from './types'

export const analytics: Analytics = {
  setEnabled: isEnabled => quietly(() => setAnalyticsCollectionEnabled(getAnalytics(), isEnabled)),
  logEvent: (name, parameters) => quietly(() => logEvent(getAnalytics(), name, parameters)),
  setUserId: id => quietly(() => setUserId(getAnalytics(), id)),
  setUserProperties: properties => quietly(() => setUserProperties(getAnalytics(), properties)),
}
