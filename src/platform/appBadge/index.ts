import type { AppBadge } from './types'

export * from './types'

/** Does nothing on Android, where the launcher counts the notifications itself. */
export const appBadge: AppBadge = { set() {} }
