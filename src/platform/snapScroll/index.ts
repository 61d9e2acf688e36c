import type { SnapScrollModule } from './types'

export * from './types'
export const { SnapScroll } = {} as SnapScrollModule
