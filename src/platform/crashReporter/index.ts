import type { CrashReporter } from './types'

export * from './types'
export const crashReporter = {} as CrashReporter
