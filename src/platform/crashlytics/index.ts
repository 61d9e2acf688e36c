import type { Crashlytics } from './types'

export * from './types'
export const crashlytics = {} as Crashlytics
