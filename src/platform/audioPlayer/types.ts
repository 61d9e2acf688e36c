import type { Unsubscribe } from '../emitter'

export interface AudioItem {
  id: string
  title: string
  author: string
  imageURL: string
  audioURL: string
  /** In seconds. */
  duration: number
}

export type AudioEvent =
  | { name: 'currentTime'; currentTime: number }
  | { name: 'duration'; duration: number }
  | { name: 'isPlaying'; isPlaying: boolean }
  | { name: 'isStarted'; isStarted: boolean }
  | { name: 'isFinished'; isFinished: boolean }
  /** The item can't be loaded, or not any further. */
  | { name: 'failed' }

/** Plays one item at a time, also while the app is in the background. */
export interface AudioPlayer {
  /** Null stops and empties the player. */
  setItem(item: AudioItem | null): void
  itemId(): string | null
  /** Loads an item again that has failed, and starts a finished one from its beginning. */
  play(): void
  pause(): void
  toggle(): void
  seek(seconds: number): void
  /** Sends every value once more to every listener. */
  sync(): void
  onEvent(listener: (event: AudioEvent) => void): Unsubscribe
}
