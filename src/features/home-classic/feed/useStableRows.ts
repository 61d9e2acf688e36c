import { useLayoutEffect, useRef } from 'react'
import type { FeedElement, FeedListEntry } from './mergeFeedRows'

/**
 * Screens make all of their cards anew whenever a page arrives. A row that says the same as before
 * keeps its identity here, and so isn't drawn again.
 */
export function useStableRows(rows: FeedListEntry[]): FeedListEntry[] {
  'use no memo'
  const before = useRef<FeedListEntry[]>([])
  const stable = rows.map((row, place) => {
    const known = before.current[place]
    return known?.type === row.type && isSameElement(known.element, row.element) ? known : row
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

const isSameElement = (one: FeedElement, other: FeedElement) =>
  one === other ||
  (one.type === other.type && one.key === other.key && isSame(one.props, other.props))

/** Tracking data and the like are small objects that are made with the card. */
function isSame(one: object, other: object, isNested = false): boolean {
  const values = new Map(Object.entries(one))
  const others = Object.entries(other)
  return (
    values.size === others.length &&
    others.every(([name, value]) => {
      const known = values.get(name)
      if (Object.is(known, value)) return true
      return !isNested && isPlain(known) && isPlain(value) && isSame(known, value, true)
    })
  )
}

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !('$$typeof' in value)
