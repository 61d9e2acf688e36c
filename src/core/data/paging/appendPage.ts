import type { CursorInfo } from '../types'

interface Page {
  edges: readonly unknown[]
  cursorInfo?: CursorInfo | null
}

/**
 * The maximum number of pages to fetch in a row. If a page adds no row, the next one is fetched right away, because a
 * list that doesn't grow doesn't call `onEndReached` again. Without a maximum this would never end if the server
 * repeats the same page.
 */
export const MAX_PAGES_AT_ONCE = 5

/**
 * An empty later page ends its list, even if its `cursorInfo` promises more. Otherwise the list would fetch another
 * empty page each time the reader scrolls to its end.
 */
export const endIfEmpty = <P extends Page>(page: P): P =>
  page.edges.length > 0 || !page.cursorInfo
    ? page
    : { ...page, cursorInfo: { ...page.cursorInfo, hasMore: false, nextCursor: null } }

/**
 * An `updateQuery` that appends the next page of a root field to the cached ones, without duplicates: each record that
 * is published in the meantime shifts an older one onto the next page.
 */
export const appendPage =
  <Field extends string>(field: Field) =>
  <Data extends Record<Field, Page | null>>(
    cached: Data,
    next: { fetchMoreResult: Data },
  ): Data => {
    const page = next.fetchMoreResult?.[field]
    // The cached data may have been evicted during the request, although the client's types exclude it.
    if (!page || !cached) return cached
    const edges = cached[field]?.edges ?? []
    const known = new Set<string | undefined>(edges.flatMap(edge => idOf(edge) ?? []))
    const added = page.edges.filter(edge => !known.has(idOf(edge)))
    return { ...cached, [field]: { ...endIfEmpty(page), edges: [...edges, ...added] } }
  }

/**
 * Like `appendPage`, but discards the page if the cached list has another end by now: it may have been refetched during
 * the request, and the pages in between would be missing.
 */
export const appendNextPage =
  <Field extends string>(field: Field) =>
  <Data extends Record<Field, Page | null>>(
    cached: Data,
    next: { fetchMoreResult: Data; variables: { cursor?: string | null } },
  ): Data =>
    cached?.[field]?.cursorInfo?.nextCursor === next.variables.cursor
      ? appendPage(field)(cached, next)
      : cached

/**
 * Feed entries and search hits have no id. For them this returns the id of the record that they point to or contain.
 */
export function idOf(edge: unknown): string | undefined {
  const { id, objectType, objectID, object } = Object(edge)
  if (id ?? objectID) return id ?? `${objectType}:${objectID}`
  return object?.id && `${object.__typename}:${object.id}`
}
