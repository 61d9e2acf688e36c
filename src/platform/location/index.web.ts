import { answerOr } from '../browserTest'
import type { Location, Position } from './types'

export * from './types'

const jakarta: Position = { latitude: -6.2, longitude: 106.8166 }

/** The browser would ask for leave and know no place in Indonesia; readers are taken to be in Jakarta. */
export const location: Location = {
  current: async () => answerOr('location.current', jakarta),
}
