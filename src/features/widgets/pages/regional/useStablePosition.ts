import { useState } from 'react'

export interface Position {
  latitude: string
  longitude: string
  province: string
}

/** In degrees: about eleven kilometres, so mostly another town. */
const MIN_DISTANCE = 0.1

/**
 * Returns the previous position as long as `latest` is near it. Whenever the reader returns to the app, the phone gets
 * a position that is a few metres away. Using that would refetch the list, and the reader would lose their scroll
 * position.
 */
export function useStablePosition(latest: Position): Position {
  const [stable, setStable] = useState(latest)
  const isFar = (['latitude', 'longitude'] as const).some(
    axis => Math.abs(Number(latest[axis]) - Number(stable[axis])) > MIN_DISTANCE,
  )
  if (isFar) setStable(latest)
  return stable
}
