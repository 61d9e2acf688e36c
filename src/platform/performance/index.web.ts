import { record } from '../browserTest'
import type { Performance } from './types'

export * from './types'

export const performance: Performance = {
  setEnabled: isEnabled => record('performance', 'setEnabled', isEnabled),
}
