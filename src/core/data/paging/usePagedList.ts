import { NetworkStatus } from '@apollo/client'
import { useLayoutEffect, useRef } from 'react'
import type { CursorInfo } from '../types'
import type { QueryResult } from '../useDocumentQuery'
import { appendPage, idOf, MOST_PAGES_AT_ONCE } from './appendPage'
import { useNextPage } from './useNextPage'

interface Page {
  edges: unknown[]
  cursorInfo?: CursorInfo | null
}

export interface PagedList<Edge> {
  edges: Edge[]
  cursorInfo?: CursorInfo | null
  /** Also during a next page, and during a refresh if the query reports it. */
  loading: boolean
  /** The first page has been answered, if only with nothing. */
  isAnswered: boolean
  /** There is no first page. Holds on while it is asked for again. */
  hasFailed: boolean
  /** Leaves only the first page. */
  refetch: () => Promise<unknown>
  /** Asks anew for all pages that are shown, so that the reader keeps their place. */
  renew: () => void
  hasMore: boolean
  isFetchingMore: boolean
  fetchMore: () => void
  hasNextPageFailed: boolean
}

interface Options<Variables, Edge> {
  /** Nothing at the end of the list. */
  getNextCursor?: (info: CursorInfo) => string | null | undefined
  /** What a further page is asked for with, beside its cursor, where it differs from the first. */
  getNextVariables?: (info: CursorInfo) => Partial<Variables>
  /** Of a page without any such entry the list would show nothing, and its reader couldn't go on. */
  isShown?: (edge: Edge) => boolean
}

const whileHasMore = ({ hasMore, nextCursor }: CursorInfo) => (hasMore ? nextCursor || '1' : null)

/** The list in one field of a query. Its further pages are cached under the first page's variables. */
export function usePagedList<
  Field extends string,
  Data extends Record<Field, Page | null>,
  Variables extends { cursor?: string | null },
>(
  source: QueryResult<Data, Variables>,
  field: Field,
  {
    getNextCursor = whileHasMore,
    getNextVariables,
    isShown = () => true,
  }: Options<Variables, NonNullable<Data[Field]>['edges'][number]> = {},
): PagedList<NonNullable<Data[Field]>['edges'][number]> {
  const { edges = [], cursorInfo } = source.data?.[field] ?? {}
  const cursorAfter = (info?: CursorInfo | null) => (info && getNextCursor(info)) || undefined
  const cursor = cursorAfter(cursorInfo)
  // Other variables are another list, though its pages may have the same cursors.
  const request = JSON.stringify(source.variables)
  const latestRequest = useRef(request)
  useLayoutEffect(() => {
    latestRequest.current = request
  })
  const nextPage = useNextPage(cursor && `${request} ${cursor}`)
  const variablesAfter = (info?: CursorInfo | null) =>
    ({ cursor: cursorAfter(info), ...(info && getNextVariables?.(info)) }) as Partial<Variables>

  /** Behind the last page, or behind those that held nothing new. */
  const loadNextPage = async (
    after = cursorInfo,
    passed: readonly unknown[] = [],
    left = MOST_PAGES_AT_ONCE,
  ): Promise<Page | null | undefined> => {
    let isPassed = false
    const updateQuery = (held: Data, next: { fetchMoreResult: Data }) => {
      // The list may have been reloaded meanwhile, by another screen too, or be another one.
      const isOther = latestRequest.current !== request
      if (isOther || cursorAfter(held?.[field]?.cursorInfo) !== cursor) return held
      const page = next.fetchMoreResult?.[field]
      const edges = [...passed, ...(page?.edges ?? [])]
      const longer = appendPage(field)(held, {
        fetchMoreResult: { ...next.fetchMoreResult, [field]: page && { ...page, edges } },
      })
      isPassed =
        left > 1 &&
        countShown(longer) === countShown(held) &&
        Boolean(cursorAfter(page?.cursorInfo))
      return isPassed ? held : longer
    }
    const answer = await source.fetchMore({ variables: variablesAfter(after), updateQuery })
    const page = answer.data?.[field]
    return page && isPassed
      ? loadNextPage(page.cursorInfo, [...passed, ...page.edges], left - 1)
      : page
  }

  async function renew() {
    const ask = async (variables?: Partial<Variables>) => {
      const { data } = await source.fetchMore({ variables, updateQuery: () => undefined })
      return data?.[field] ? data : undefined
    }
    // The list stays until there is one that is as long, also if it has grown meanwhile.
    const replaceWith = (fresh: Data) => {
      let isDone = true
      source.updateQuery(held => {
        const renewed = held?.[field] ? renewedList(held, fresh) : undefined
        isDone = !held?.[field] || renewed !== undefined
        return renewed
      })
      return isDone
    }

    let fresh = await ask()
    while (fresh && !replaceWith(fresh)) {
      const next = await ask(variablesAfter(fresh[field]?.cursorInfo))
      const longer: Data | undefined = next && appendPage(field)(fresh, { fetchMoreResult: next })
      // Without progress it would ask for ever.
      fresh = countOf(longer) > countOf(fresh) ? longer : undefined
    }
  }

  const countOf = (list?: Data) => list?.[field]?.edges.length ?? 0
  const countShown = (list?: Data) => list?.[field]?.edges.filter(isShown).length ?? 0

  function renewedList(held: Data, fresh: Data): Data | undefined {
    const count = countOf(fresh)
    const [page, shown] = [fresh[field], held[field]]
    if (count >= countOf(held) || cursorAfter(page?.cursorInfo) === undefined) return fresh
    // Mostly nothing has come or gone, which the first page tells.
    const total = page?.cursorInfo?.count
    const isSame =
      total === shown?.cursorInfo?.count &&
      page?.edges.every((edge, place) => idOf(edge) === idOf(shown?.edges[place]))
    if (typeof total !== 'number' || !isSame) return undefined
    const edges = [...(page?.edges ?? []), ...(shown?.edges.slice(count) ?? [])]
    return { ...held, [field]: { ...shown, edges } }
  }

  const { data, loading, error, networkStatus } = source
  return {
    edges,
    cursorInfo,
    // Between two pages that hold nothing new no request runs.
    loading: loading || nextPage.isAwaited,
    isAnswered: data !== undefined,
    hasFailed: !data && (Boolean(error) || networkStatus === NetworkStatus.refetch),
    refetch: () => source.refetch(),
    renew() {
      if (loading) return
      // What fails leaves the list as it is.
      const done = data?.[field] ? renew() : source.refetch()
      done.catch(() => {})
    },
    hasMore: cursor !== undefined,
    isFetchingMore: nextPage.isAwaited,
    fetchMore() {
      if (!loading && !nextPage.isAwaited) void nextPage.ask(() => loadNextPage())
    },
    hasNextPageFailed: nextPage.failure !== undefined,
  }
}
