import type { Permissions } from './types'

export * from './types'
export const permissions = {} as Permissions
