import { useInsertionEffect, useRef, useState } from 'react'

/**
 * Returns a stable function that calls the callback of the latest render, so that memoized components don't re-render
 * when the callback changes. Call it only in event handlers, never during render.
 */
export function useStableCallback<Values extends unknown[], Result>(
  callback: (...values: Values) => Result,
) {
  const latest = useRef(callback)
  // `useEffect` would be too late: FlashList calls `onEndReached` in an effect, and the effects of children run first.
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
