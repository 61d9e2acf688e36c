import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics'
import { callFirebase } from '../firebase'
import type { Analytics } from './types'

export * from './types'

export const analytics: Analytics = {
  setEnabled: isEnabled =>
    callFirebase(() => setAnalyticsCollectionEnabled(getAnalytics(), isEnabled)),
  logEvent: (name, parameters) => callFirebase(() => logEvent(getAnalytics(), name, parameters)),
  setUserId: id => callFirebase(() => setUserId(getAnalytics(), id)),
  setUserProperties: properties =>
    callFirebase(() => setUserProperties(getAnalytics(), properties)),
}
