import { crashlytics } from '../crashlytics'
import type { StartupTime } from './types'

export * from './types'

/** The script engine's clock starts with the app. */
export const startupTime: StartupTime = {
  startedAt: () => Date.now() - performance.now(),
  stop: () => crashlytics.log(`The first page stood after ${Math.round(performance.now())} ms`),
}
