import type { SpaceKey } from './types'

export * from './types'

export const pressOnSpace: SpaceKey['pressOnSpace'] = () => ({})
