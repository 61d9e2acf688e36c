import type { Sha256Module } from './types'

export * from './types'
export const { sha256 } = {} as Sha256Module
