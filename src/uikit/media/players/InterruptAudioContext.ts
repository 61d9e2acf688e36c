import { createContext } from 'react'

/**
 * Pauses the app's audio story until the returned function is called. `stopPlayer` is called if the reader starts another
 * sound in the meantime. It has to stop the caller's player at once.
 */
export const InterruptAudioContext = createContext<(stopPlayer: () => void) => () => void>(
  () => () => {},
)
