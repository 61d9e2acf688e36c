import * as Sentry from '@sentry/react-native'
import { settings } from '@/settings'
import type { CrashDetails, CrashReporter } from './types'

export * from './types'

const dsn = settings.CRASH_REPORT_DSN

export const crashReporter: CrashReporter = {
  start({ environment, sampleRate }) {
    if (dsn) Sentry.init({ dsn, environment, sampleRate })
  },
  message: (text, details) => withDetails(details, () => Sentry.captureMessage(text)),
  exception: (error, details) => withDetails(details, () => Sentry.captureException(error)),
  setTag: (name, value) => Sentry.setTag(name, value),
  setUser: user => Sentry.setUser(user && { ...user }),
  wrap: root => (dsn ? (Sentry.wrap(root) as typeof root) : root),
  onScriptError(handler) {
    const showInDevelopment = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal = false) => {
      handler(error, isFatal)
      if (__DEV__) showInDevelopment(error, isFatal)
    })
  },
}

function withDetails(details: CrashDetails = {}, report: () => void) {
  Sentry.withScope(scope => {
    if (details.level) scope.setLevel(details.level)
    if (details.tags) scope.setTags(details.tags)
    if (details.extra) scope.setExtras(details.extra)
    if (details.transactionName) scope.setTransactionName(details.transactionName)
    report()
  })
}
