import { ApolloLink } from '@apollo/client'
import { tap } from 'rxjs'

interface ResultObject {
  [name: string]: unknown
}

/**
 * Fills in what the server leaves out: it sends empty `edges` as null, and with `deduplicate` only the first copy of
 * a record has all its fields. The cache can't do this, because the next pages of a feed don't go through it.
 */
export const repairResultLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(result => {
        if (!('data' in result)) return
        repairResult(result.data, operation.getContext().deduplicate ? new Map() : undefined)
      }),
    ),
  )

/**
 * Changes the result in place, because copying a whole feed would make the scrolling stutter. `earlier` has the fields
 * of each record that has already appeared in the result, by type and id.
 */
export function repairResult(value: unknown, earlier?: Map<string, ResultObject>) {
  if (Array.isArray(value)) {
    for (const item of value) repairResult(item, earlier)
    return
  }
  if (!isObject(value)) return
  const key = earlier && value.id && value.__typename ? `${value.__typename}:${value.id}` : ''
  const known = earlier?.get(key)
  if (known && Object.keys(value).length === 2) {
    Object.assign(value, known)
    return
  }
  // A record can contain itself. The inner one then gets only the plain values, because a full copy would be circular.
  if (key) earlier?.set(key, { ...known, ...plainValuesOf(value) })
  for (const name in value) {
    if (name === 'edges') value.edges ??= []
    repairResult(value[name], earlier)
  }
  if (key) earlier?.set(key, { ...known, ...value })
}

const isObject = (value: unknown): value is ResultObject =>
  typeof value === 'object' && value !== null

const plainValuesOf = (value: ResultObject) =>
  Object.fromEntries(Object.entries(value).filter(([, part]) => !isObject(part)))
