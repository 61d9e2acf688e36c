import { startTransition, useEffect, useState } from 'react'

/** In the order in which they came. */
const waiting = new Set<() => void>()
let current: (() => void) | undefined

/**
 * Becomes true when it is this component's turn to draw what the reader can do without for a moment. Left to
 * React, all that waits would be drawn in one go, and that only once the list rests.
 */
export function useTurn(isFirst = false) {
  const [isDrawn, setDrawn] = useState(isFirst)
  useEffect(() => {
    if (isDrawn) return
    const draw = () => setDrawn(true)
    waiting.add(draw)
    if (!current) goOn()
    // Once it is drawn, or gone.
    return () => {
      waiting.delete(draw)
      if (current === draw) goOn()
    }
  }, [isDrawn])
  return isDrawn
}

function goOn() {
  ;[current] = waiting
  if (!current) return
  waiting.delete(current)
  startTransition(current)
}
