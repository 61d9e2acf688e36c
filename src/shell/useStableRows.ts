import { useLayoutEffect, useRef } from 'react'

/**
 * Screens make all of their rows anew whenever a page arrives. A row that says the same as before keeps
 * its identity here, and so isn't drawn again.
 */
export function useStableRows<Row>(
  rows: Row[],
  isSameRow: (before: Row, after: Row) => boolean,
): Row[] {
  'use no memo'
  const before = useRef<Row[]>([])
  const stable = rows.map((row, place) => {
    const known = before.current[place]
    return known !== undefined && isSameRow(known, row) ? known : row
  })
  const hasChanged =
    stable.length !== before.current.length ||
    stable.some((row, place) => row !== before.current[place])
  const current = hasChanged ? stable : before.current
  useLayoutEffect(() => {
    before.current = current
  })
  return current
}
