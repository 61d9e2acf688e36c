import { offerTriggers, record } from '../browserTest'
import type { CrashReporter } from './types'

export * from './types'

type Handler = (error: unknown, isFatal: boolean) => void
let handle: Handler | undefined

window.addEventListener('error', event => event.error && handle?.(event.error, true))
window.addEventListener('unhandledrejection', event => handle?.(event.reason, false))
offerTriggers('crashReporter', {
  scriptError: (error: unknown, isFatal: boolean) => handle?.(error, isFatal),
})

export const crashReporter: CrashReporter = {
  start: options => record('crashReporter', 'start', options),
  message: (text, details) => record('crashReporter', 'message', text, details),
  exception: (error, details) => record('crashReporter', 'exception', error, details),
  setTag: (name, value) => record('crashReporter', 'setTag', name, value),
  setUser: user => record('crashReporter', 'setUser', user),
  wrap: root => root,
  onScriptError(handler) {
    handle = handler
  },
}
