import type { AppState } from './types'

export * from './types'
export const appState = {} as AppState
