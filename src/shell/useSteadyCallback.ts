import { useInsertionEffect, useRef, useState } from 'react'

/**
 * One function that always does what the latest drawing's would, for components that would otherwise be
 * drawn anew only because their handler is another one. To be called by events, never while drawing.
 */
export function useSteadyCallback<Values extends unknown[], Result>(
  callback: (...values: Values) => Result,
) {
  const latest = useRef(callback)
  // Ahead of all layout effects: a list finds in one of them that it stands at its end.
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
