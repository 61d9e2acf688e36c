import type { Analytics } from './types'

export * from './types'
export const analytics = {} as Analytics
