import { recordCall } from '../browserTest'
import type { StartupTime } from './types'

export * from './types'

export const startupTime: StartupTime = {
  startedAt: () => Date.now() - performance.now(),
  stop: () => recordCall('startupTime', 'stop', Math.round(performance.now())),
}
