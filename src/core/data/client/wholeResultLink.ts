import { ApolloLink } from '@apollo/client'
import { tap } from 'rxjs'

interface Part {
  [name: string]: unknown
}

/**
 * Gives every result the form that the schema promises: the server sends an empty list of a page as
 * null, and in an answer that it was allowed to shorten a record is whole only where it comes first.
 * Further up it would be too late, since the next pages of a feed go past the cache.
 */
export const wholeResultLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(result => {
        if (!('data' in result)) return
        makeWhole(result.data, operation.getContext().deduplicate ? new Map() : undefined)
      }),
    ),
  )

/**
 * Works in place, since copying a whole feed would be felt while it scrolls. `earlier` holds what the
 * answer has told of each record so far, by type and id.
 */
export function makeWhole(value: unknown, earlier?: Map<string, Part>) {
  if (Array.isArray(value)) {
    for (const item of value) makeWhole(item, earlier)
    return
  }
  if (!isPart(value)) return
  const key = earlier && value.id && value.__typename ? `${value.__typename}:${value.id}` : ''
  const known = earlier?.get(key)
  if (known && Object.keys(value).length === 2) {
    Object.assign(value, known)
    return
  }
  // A record may stand within itself, where only its plain values can be repeated.
  if (key) earlier?.set(key, { ...known, ...plainValuesOf(value) })
  for (const name in value) {
    if (name === 'edges') value.edges ??= []
    makeWhole(value[name], earlier)
  }
  if (key) earlier?.set(key, { ...known, ...value })
}

const isPart = (value: unknown): value is Part => typeof value === 'object' && value !== null

const plainValuesOf = (value: Part) =>
  Object.fromEntries(Object.entries(value).filter(([, part]) => !isPart(part)))
