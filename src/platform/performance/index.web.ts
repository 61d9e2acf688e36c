import { recordCall } from '../browserTest'
import type { Performance } from './types'

export * from './types'

export const performance: Performance = {
  setEnabled: isEnabled => recordCall('performance', 'setEnabled', isEnabled),
}
