import { startTransition, useEffect, useState } from 'react'

/** In the order of mounting. The first component is being rendered, and is removed on its commit or unmount. */
const waiting = new Set<() => void>()

/**
 * For the less important part of a row: returns true once this component may render it. Each component gets a
 * transition of its own, one after the other. React would otherwise render all of them in one go, and only when the
 * reader has stopped scrolling.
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
