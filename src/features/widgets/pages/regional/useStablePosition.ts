import { useState } from 'react'

export interface Position {
  latitude: string
  longitude: string
  province: string
}

/** In degrees: about eleven kilometres, so mostly another town. */
const MIN_DISTANCE = 0.1

/**
 * The last position that is far enough from the previous one. The phone gets a new position, a few metres away,
 * whenever the reader returns to the app. Each would refetch the list, and the reader would lose their scroll position.
 */
export function useStablePosition(latest: Position): Position {
  const [stable, setStable] = useState(latest)
  const isFar = (['latitude', 'longitude'] as const).some(
    axis => Math.abs(Number(latest[axis]) - Number(stable[axis])) > MIN_DISTANCE,
  )
  if (isFar) setStable(latest)
  return stable
}
