import { record } from '../browserTest'
import type { Crashlytics } from './types'

export * from './types'

export const crashlytics: Crashlytics = {
  setUserId: id => record('crashlytics', 'setUserId', id),
  setAttributes: attributes => record('crashlytics', 'setAttributes', attributes),
  recordError: error => record('crashlytics', 'recordError', error),
  log: message => record('crashlytics', 'log', message),
}
