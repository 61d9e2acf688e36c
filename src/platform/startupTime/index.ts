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
 * Returns the milliseconds since the app started. `performance.now()` counts from the phone's boot, and so does the
 * start time that React Native stores in `rnStartupTiming`.
 */
function sinceStart() {
  const { rnStartupTiming } = performance as { rnStartupTiming?: { startTime?: number | null } }
  const start = rnStartupTiming?.startTime
  return start ? performance.now() - start : undefined
}
