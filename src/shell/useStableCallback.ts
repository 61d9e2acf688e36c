import { useInsertionEffect, useRef, useState } from 'react'

/**
 * A stable function that calls the callback of the latest render, so that memoized components don't re-render for a new
 * one. To be called in event handlers only, never during render.
 */
export function useStableCallback<Values extends unknown[], Result>(
  callback: (...values: Values) => Result,
) {
  const latest = useRef(callback)
  // Runs before the effects of child components: FlashList calls `onEndReached` in one of its own.
  useInsertionEffect(() => {
    latest.current = callback
  })
  const [steady] = useState(
    () =>
      (...values: Values) =>
        latest.current(...values),
  )
  return steady
}
