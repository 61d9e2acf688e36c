import { record } from '../browserTest'
import type { StartupTime } from './types'

export * from './types'

export const startupTime: StartupTime = {
  stop: () => record('startupTime', 'stop', Math.round(performance.now())),
}
