import type { FeedElement, FeedListEntry } from './mergeFeedRows'

export const isSameFeedRow = (one: FeedListEntry, other: FeedListEntry) =>
  one.type === other.type && isSameElement(one.element, other.element)

const isSameElement = (one: FeedElement, other: FeedElement) =>
  one === other ||
  (one.type === other.type && one.key === other.key && isSame(one.props, other.props))

/** Compares one level deep, because `trackingData` and similar props are new objects in each render. */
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
