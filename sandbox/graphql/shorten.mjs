import { isDeepStrictEqual } from 'node:util'

/** The real server sends null for an empty `edges`. */
export function withoutEmptyLists(value) {
  return JSON.parse(JSON.stringify(value), (key, part) =>
    key === 'edges' && part?.length === 0 ? null : part,
  )
}

/**
 * For requests with the header `deduplicate`. If a record appears again in the same response, without any new values,
 * only its type and id are sent.
 */
export function withoutRepetitions(value, sent = new Map()) {
  if (Array.isArray(value)) return value.map(item => withoutRepetitions(item, sent))
  if (typeof value !== 'object' || value === null) return value
  const { __typename, id } = value
  const key = __typename && id && `${__typename}:${id}`
  const before = sent.get(key)
  const isKnown =
    before && Object.keys(value).every(name => isDeepStrictEqual(value[name], before[name]))
  if (isKnown) return { __typename, id }
  if (key) sent.set(key, { ...before, ...value })
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, withoutRepetitions(part, sent)]),
  )
}
