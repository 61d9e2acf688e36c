import { createContext } from 'react'

/**
 * Pauses the app's audio story until the returned function is called. If the reader starts another sound in the
 * meantime, `stopPlayer` is called, and has to stop the caller's player at once.
 */
export const InterruptAudioContext = createContext<(stopPlayer: () => void) => () => void>(
  () => () => {},
)
