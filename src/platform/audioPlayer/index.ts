import type { AudioPlayer } from './types'

export * from './types'
export const audioPlayer = {} as AudioPlayer
