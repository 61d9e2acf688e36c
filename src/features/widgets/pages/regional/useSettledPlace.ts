import { useState } from 'react'

export interface Place {
  latitude: string
  longitude: string
  province: string
}

/** In degrees: about eleven kilometres, so mostly another town. */
const FAR = 0.1

/**
 * The last position that is far enough from the previous one. The phone gets a new position, a few metres away,
 * whenever the reader returns to the app. Each would refetch the list, and the reader would lose their scroll position.
 */
export function useSettledPlace(latest: Place): Place {
  const [settled, setSettled] = useState(latest)
  const isFar = (['latitude', 'longitude'] as const).some(
    axis => Math.abs(Number(latest[axis]) - Number(settled[axis])) > FAR,
  )
  if (isFar) setSettled(latest)
  return settled
}
