import { createContext } from 'react'

/**
 * Silences the app's audio story until the result is called. The callback is for the case that the
 * reader starts something else meanwhile, and must stop the player at once.
 */
export const InterruptAudioContext = createContext<(giveWay: () => void) => () => void>(
  () => () => {},
)
