import { NetworkStatus } from '@apollo/client'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { CursorInfo } from '../types'
import type { QueryResult } from '../useDocumentQuery'
import { appendPage, endIfEmpty, idOf, MAX_PAGES_AT_ONCE } from './appendPage'
import { useNextPage } from './useNextPage'

interface Page {
  edges: unknown[]
  cursorInfo?: CursorInfo | null
}

export interface PagedList<Edge> {
  edges: Edge[]
  cursorInfo?: CursorInfo | null
  /** Also true while the next page is loading, and during a refresh if the query has `notifyOnNetworkStatusChange`. */
  loading: boolean
  /** The first page has loaded, from the server or from the cache, even if it is empty. */
  hasResponse: boolean
  /** The first page couldn't be loaded. Stays true while it is refetched. */
  hasFailed: boolean
  /** Refetches the first page and drops the others. */
  refetch: () => Promise<unknown>
  /** Refetches the list at its present length, so that the reader keeps the scroll position. */
  refetchAllPages: () => void
  hasMore: boolean
  isFetchingMore: boolean
  fetchMore: () => void
  hasNextPageFailed: boolean
}

interface Options<Variables, Edge> {
  /** Returns nothing at the end of the list. */
  getNextCursor?: (info: CursorInfo) => string | null | undefined
  /** The variables in which a later page differs from the first one, except `cursor`. */
  getNextVariables?: (info: CursorInfo) => Partial<Variables>
  /**
   * Whether the list renders an entry. After a page without any such entry the next one is fetched right away: the
   * list hasn't grown, and so doesn't call `onEndReached` again. Until an entry is rendered, the first page counts as
   * loading.
   */
  isShown?: (edge: Edge, index: number, edges: readonly Edge[]) => boolean
}

export const whileHasMore = ({ hasMore, nextCursor }: CursorInfo) =>
  hasMore ? nextCursor || '1' : null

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
  // Identifies the list. The cursor alone can't, because the list for other variables may have the same cursors.
  const request = JSON.stringify(source.variables)
  const latestRequest = useRef(request)
  useLayoutEffect(() => {
    latestRequest.current = request
  })
  // `source` writes to the cache under its latest variables. The response to a request with earlier variables would be
  // stored as the wrong list.
  const isStale = () => latestRequest.current !== request
  const nextPage = useNextPage(cursor && `${request} ${cursor}`)
  const variablesAfter = (info?: CursorInfo | null) =>
    ({ cursor: cursorAfter(info), ...(info && getNextVariables?.(info)) }) as Partial<Variables>

  /**
   * Fetches the page that follows `after`. If it adds no row, this fetches the next one, too, and `skippedEntries` has
   * the entries of the pages without a row.
   */
  const loadNextPage = async (
    after = cursorInfo,
    skippedEntries: readonly unknown[] = [],
    pagesLeft = MAX_PAGES_AT_ONCE,
  ): Promise<Page | null | undefined> => {
    let isSkipped = false
    const updateQuery = (cached: Data, next: { fetchMoreResult: Data }) => {
      // Discard the page if the list has other variables by now, or another last page: this or another screen may have
      // refetched the list during the request.
      if (isStale() || cursorAfter(cached?.[field]?.cursorInfo) !== cursor) return cached
      const received = next.fetchMoreResult?.[field]
      const page = received && endIfEmpty(received)
      const edges = [...skippedEntries, ...(page?.edges ?? [])]
      const longer = appendPage(field)(cached, {
        fetchMoreResult: { ...next.fetchMoreResult, [field]: page && { ...page, edges } },
      })
      isSkipped =
        pagesLeft > 1 &&
        countShown(longer) === countShown(cached) &&
        Boolean(cursorAfter(page?.cursorInfo))
      return isSkipped ? cached : longer
    }
    const response = await source.fetchMore({ variables: variablesAfter(after), updateQuery })
    const page = response.data?.[field]
    return page && isSkipped
      ? loadNextPage(page.cursorInfo, [...skippedEntries, ...page.edges], pagesLeft - 1)
      : page
  }

  async function refetchAllPages() {
    const fetchPage = async (variables?: Partial<Variables>) => {
      const { data } = await source.fetchMore({ variables, updateQuery: () => undefined })
      return data?.[field] ? data : undefined
    }
    // Replaces the list only by one that is as long, or complete: with a shorter one the reader would lose the scroll
    // position. The length is compared here, because the list may have grown during the request.
    const replaceIfLongEnough = (fresh: Data) => {
      if (isStale()) return true
      let isDone = true
      source.updateQuery(cached => {
        const fullList = cached?.[field] ? toFullList(cached, fresh) : undefined
        isDone = !cached?.[field] || fullList !== undefined
        return fullList
      })
      return isDone
    }

    let fresh = await fetchPage()
    while (fresh && !replaceIfLongEnough(fresh)) {
      const next = await fetchPage(variablesAfter(fresh[field]?.cursorInfo))
      const longer: Data | undefined = next && appendPage(field)(fresh, { fetchMoreResult: next })
      // Stop when a page adds nothing, or the loop might never end. An empty page completes the list.
      const isComplete = longer && cursorAfter(longer[field]?.cursorInfo) === undefined
      fresh = isComplete || countOf(longer) > countOf(fresh) ? longer : undefined
    }
  }

  const countOf = (list?: Data) => list?.[field]?.edges.length ?? 0
  const countShown = (list?: Data) => list?.[field]?.edges.filter(isShown).length ?? 0

  /** The list with the refetched entries, or undefined if it would be shorter than the cached one. */
  function toFullList(cached: Data, fresh: Data): Data | undefined {
    const count = countOf(fresh)
    const [page, shown] = [fresh[field], cached[field]]
    if (count >= countOf(cached) || cursorAfter(page?.cursorInfo) === undefined) return fresh
    // If the total and the first page are unchanged, the other pages most likely are, too. They are kept, which saves
    // their requests.
    const total = page?.cursorInfo?.count
    const isSame =
      total === shown?.cursorInfo?.count &&
      page?.edges.every((edge, index) => idOf(edge) === idOf(shown?.edges[index]))
    if (typeof total !== 'number' || !isSame) return undefined
    const edges = [...(page?.edges ?? []), ...(shown?.edges.slice(count) ?? [])]
    return { ...cached, [field]: { ...shown, edges } }
  }

  const { data, loading, error, networkStatus } = source
  // Without a row the list doesn't call `onEndReached`, so the next pages are fetched here. Only once until there is a
  // row or a refetch: the requests would never end if the server repeated the same page.
  const needsRow = cursor !== undefined && edges.length > 0 && !edges.some(isShown)
  const [searched, setSearched] = useState<string>()
  useEffect(() => {
    if (!needsRow || networkStatus === NetworkStatus.refetch) setSearched(undefined)
    else if (!loading && !nextPage.isFetching && searched !== request) {
      setSearched(request)
      void nextPage.fetch(() => loadNextPage())
    }
  })
  const isSearching = needsRow && (searched !== request || nextPage.isFetching)
  const hasSearchFailed = needsRow && !isSearching && nextPage.failure !== undefined
  const hasFirstPage = !isSearching && !hasSearchFailed

  return {
    edges: hasFirstPage ? edges : [],
    cursorInfo: hasFirstPage ? cursorInfo : undefined,
    // `loading` alone would be false for a moment when a page has added no row and the next one is about to be fetched.
    loading: loading || nextPage.isFetching || isSearching,
    hasResponse: data !== undefined,
    hasFailed:
      hasSearchFailed || (!data && (Boolean(error) || networkStatus === NetworkStatus.refetch)),
    refetch: () => source.refetch(),
    refetchAllPages() {
      if (loading) return
      // A rejection is ignored: the list then keeps its cached entries.
      const done = data?.[field] && !hasSearchFailed ? refetchAllPages() : source.refetch()
      done.catch(() => {})
    },
    hasMore: hasFirstPage && cursor !== undefined,
    isFetchingMore: hasFirstPage && nextPage.isFetching,
    fetchMore() {
      if (hasFirstPage && !loading && !nextPage.isFetching)
        void nextPage.fetch(() => loadNextPage())
    },
    hasNextPageFailed: hasFirstPage && nextPage.failure !== undefined,
  }
}
