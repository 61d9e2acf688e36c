import { addTestTriggers, recordCall } from '../browserTest'
import type { CrashReporter } from './types'

export * from './types'

type Handler = (error: unknown, isFatal: boolean) => void
let handle: Handler | undefined

window.addEventListener('error', event => event.error && handle?.(event.error, true))
window.addEventListener('unhandledrejection', event => handle?.(event.reason, false))
addTestTriggers('crashReporter', {
  scriptError: (error: unknown, isFatal: boolean) => handle?.(error, isFatal),
})

export const crashReporter: CrashReporter = {
  start: options => recordCall('crashReporter', 'start', options),
  message: (text, details) => recordCall('crashReporter', 'message', text, details),
  exception: (error, details) => recordCall('crashReporter', 'exception', error, details),
  setTag: (name, value) => recordCall('crashReporter', 'setTag', name, value),
  setUser: user => recordCall('crashReporter', 'setUser', user),
  wrap: root => root,
  onScriptError(handler) {
    handle = handler
  },
}
