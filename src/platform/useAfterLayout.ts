import { useEffect, useEffectEvent } from 'react'

/**
 * Calls `scroll` in the frame after each change of `size`. Android executes a `scrollTo` before the new layout of the
 * same frame, so it couldn't scroll further than the old content allows.
 */
export function useAfterLayout(size: unknown, scroll: () => void) {
  const scrollNow = useEffectEvent(scroll)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new size needs another scroll
  useEffect(() => {
    const frame = requestAnimationFrame(() => scrollNow())
    return () => cancelAnimationFrame(frame)
  }, [size])
}
