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
  /** The item can't be loaded, or loading stopped before its end. */
  | { name: 'failed' }
  /** The headphones were disconnected. Without a pause the audio would go on through the phone's speaker. */
  | { name: 'headphonesLost' }

/** Plays one item at a time, also in the background. */
export interface AudioPlayer {
  /** Null stops playing and removes the item. */
  setItem(item: AudioItem | null): void
  itemId(): string | null
  /** Loads the item again if it has failed, and starts again from the beginning if it has finished. */
  play(): void
  pause(): void
  toggle(): void
  seek(seconds: number): void
  /** Sends the current values to all listeners again. */
  sync(): void
  /** Removes a paused item from the system's media controls until it plays again. */
  hideControlsUnlessPlaying(): void
  onEvent(listener: (event: AudioEvent) => void): Unsubscribe
}
