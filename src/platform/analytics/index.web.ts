import { recordCall } from '../browserTest'
import type { Analytics } from './types'

export * from './types'

export const analytics: Analytics = {
  setEnabled: isEnabled => recordCall('analytics', 'setEnabled', isEnabled),
  logEvent: (name, parameters) => recordCall('analytics', 'logEvent', name, parameters),
  setUserId: id => recordCall('analytics', 'setUserId', id),
  setUserProperties: properties => recordCall('analytics', 'setUserProperties', properties),
}
