import { useLayoutEffect, useRef } from 'react'

/**
 * Screens create new row objects for every response. Here a row with the same content keeps its previous object, so
 * that its memoized component doesn't re-render.
 */
export function useStableRows<Row>(
  rows: Row[],
  isSameRow: (before: Row, after: Row) => boolean,
): Row[] {
  'use no memo'
  const before = useRef<Row[]>([])
  const stable = rows.map((row, index) => {
    const previous = before.current[index]
    return previous !== undefined && isSameRow(previous, row) ? previous : row
  })
  const hasChanged =
    stable.length !== before.current.length ||
    stable.some((row, index) => row !== before.current[index])
  const current = hasChanged ? stable : before.current
  useLayoutEffect(() => {
    before.current = current
  })
  return current
}
