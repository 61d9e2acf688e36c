import type { AppBadge } from './types'

export * from './types'

/** Android's launchers count the notifications themselves. */
export const appBadge: AppBadge = { set() {} }
