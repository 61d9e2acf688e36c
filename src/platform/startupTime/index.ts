import { crashlytics } from '../crashlytics'
import type { StartupTime } from './types'

export * from './types'

export const startupTime: StartupTime = {
  startedAt() {
    const age = sinceStart()
    return age === undefined ? 0 : Date.now() - age
  },
  stop() {
    const age = sinceStart()
    if (age !== undefined) crashlytics.log(`The first page stood after ${Math.round(age)} ms`)
  },
}

/**
 * On a phone `performance.now()` counts from its boot. React Native stores the time when the app started on the same
 * clock.
 */
function sinceStart() {
  const { rnStartupTiming } = performance as { rnStartupTiming?: { startTime?: number | null } }
  const start = rnStartupTiming?.startTime
  return start ? performance.now() - start : undefined
}
