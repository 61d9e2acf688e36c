import { startTransition, useEffect, useState } from 'react'

/** In the order in which they came. It is the first one's turn until it is drawn, or gone. */
const waiting = new Set<() => void>()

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
    if (waiting.size === 1) startTransition(draw)
    return () => {
      const [current] = waiting
      waiting.delete(draw)
      const [next] = waiting
      if (current === draw && next) startTransition(next)
    }
  }, [isDrawn])
  return isDrawn
}
