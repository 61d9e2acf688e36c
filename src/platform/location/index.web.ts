import { resultOr } from '../browserTest'
import type { Location, Position } from './types'

export * from './types'

const jakarta: Position = { latitude: -6.2, longitude: 106.8166 }

/** Always Jakarta. The browser would show a permission dialog, and its position may be outside of Indonesia. */
export const location: Location = {
  async current() {
    const position = resultOr<Position | null>('location.current', jakarta)
    if (!position) throw new Error('The phone found no position in time')
    return position
  },
}
