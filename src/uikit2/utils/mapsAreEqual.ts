/**
 * Compares two maps by size and strictly equal values, whatever their order.
 */
export function mapsAreEqual<Key, Value>(
  first: ReadonlyMap<Key, Value>,
  second: ReadonlyMap<Key, Value>,
): boolean {
  return first.size === second.size && [...first].every(([key, value]) => second.get(key) === value)
}
