import { ApolloLink } from '@apollo/client'
import { map } from 'rxjs'

type Json = null | boolean | number | string | Json[] | { [name: string]: Json }

/**
 * Gives every result the form that the schema promises: the server sends an empty list of a page as
 * null, and in an answer that it was allowed to shorten a record is whole only where it comes first.
 * Further up it would be too late, since the next pages of a feed go past the cache.
 */
export const wholeResultLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      map(result => {
        if (!('data' in result) || !result.data) return result
        const earlier = operation.getContext().deduplicate ? new Map() : undefined
        return { ...result, data: makeWhole(result.data, earlier) as typeof result.data }
      }),
    ),
  )

/** `earlier` holds what the answer has told of each record so far, by type and id. */
export function makeWhole(value: Json, earlier?: Map<string, { [name: string]: Json }>): Json {
  if (Array.isArray(value)) return value.map(item => makeWhole(item, earlier))
  if (typeof value !== 'object' || value === null) return value
  const key = earlier && value.id && value.__typename ? `${value.__typename}:${value.id}` : ''
  const known = earlier?.get(key)
  if (known && Object.keys(value).length === 2) return known

  // A record may stand within itself, where only its plain values can be repeated.
  const plain = Object.entries(value).filter(([, part]) => typeof part !== 'object')
  if (key) earlier?.set(key, { ...known, ...Object.fromEntries(plain) })
  const whole = Object.fromEntries(
    Object.entries(value).map(([name, part]) => [
      name,
      name === 'edges' && part === null ? [] : makeWhole(part, earlier),
    ]),
  )
  if (key) earlier?.set(key, { ...known, ...whole })
  return whole
}
