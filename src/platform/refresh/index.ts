import type { RefreshModule } from './types'

export * from './types'
export const { RefreshControl } = {} as RefreshModule
