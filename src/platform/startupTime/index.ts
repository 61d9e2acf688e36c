import { crashlytics } from '../crashlytics'
import type { StartupTime } from './types'

export * from './types'

/** The script engine's clock starts with the app. */
export const startupTime: StartupTime = {
  stop: () => crashlytics.log(`The first page stood after ${Math.round(performance.now())} ms`),
}
