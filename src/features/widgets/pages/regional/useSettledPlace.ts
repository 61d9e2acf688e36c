import { useState } from 'react'

export interface Place {
  latitude: string
  longitude: string
  province: string
}

/** In degrees: about eleven kilometres, so mostly another town. */
const FAR = 0.1

/**
 * The phone reads the place anew whenever the reader comes back to the app, and each time it is some
 * metres off. Only another town is worth a new list, in which the reader would lose their place.
 */
export function useSettledPlace(latest: Place): Place {
  const [settled, setSettled] = useState(latest)
  const isFar = (['latitude', 'longitude'] as const).some(
    axis => Math.abs(Number(latest[axis]) - Number(settled[axis])) > FAR,
  )
  if (isFar) setSettled(latest)
  return settled
}
