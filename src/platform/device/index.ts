import type { Device } from './types'

export * from './types'
export const device = {} as Device
