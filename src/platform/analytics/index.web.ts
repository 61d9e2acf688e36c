import { record } from '../browserTest'
import type { Analytics } from './types'

export * from './types'

export const analytics: Analytics = {
  setEnabled: isEnabled => record('analytics', 'setEnabled', isEnabled),
  logEvent: (name, parameters) => record('analytics', 'logEvent', name, parameters),
  setUserId: id => record('analytics', 'setUserId', id),
  setUserProperties: properties => record('analytics', 'setUserProperties', properties),
}
