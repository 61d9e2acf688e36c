import { recordCall } from '../browserTest'
import type { Crashlytics } from './types'

export * from './types'

export const crashlytics: Crashlytics = {
  setUserId: id => recordCall('crashlytics', 'setUserId', id),
  setAttributes: attributes => recordCall('crashlytics', 'setAttributes', attributes),
  recordError: error => recordCall('crashlytics', 'recordError', error),
  log: message => recordCall('crashlytics', 'log', message),
}
