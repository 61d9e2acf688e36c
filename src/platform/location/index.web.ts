import { answerOr } from '../browserTest'
import type { Location, Position } from './types'

export * from './types'

const jakarta: Position = { latitude: -6.2, longitude: 106.8166 }

/** The browser would ask for leave and know no place in Indonesia; readers are taken to be in Jakarta. */
export const location: Location = {
  async current() {
    const position = answerOr<Position | null>('location.current', jakarta)
    if (!position) throw new Error('The phone found no position in time')
    return position
  },
}
