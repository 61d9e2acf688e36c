import { NetworkStatus } from '@apollo/client'
import type { CursorInfo } from '../types'
import type { QueryResult } from '../useDocumentQuery'
import { appendPage } from './appendPage'
import { useNextPage } from './useNextPage'

interface Page {
  edges: unknown[]
  cursorInfo?: CursorInfo | null
}

export interface PagedList<Edge> {
  edges: Edge[]
  cursorInfo?: CursorInfo | null
  /** Also during a refresh and a next page, if the query reports those. */
  loading: boolean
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

interface Options<Variables> {
  /** Nothing at the end of the list. */
  getNextCursor?: (info: CursorInfo) => string | null | undefined
  /** What a further page is asked for with, beside its cursor, where it differs from the first. */
  getNextVariables?: (info: CursorInfo) => Partial<Variables>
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
  { getNextCursor = whileHasMore, getNextVariables }: Options<Variables> = {},
): PagedList<NonNullable<Data[Field]>['edges'][number]> {
  const { edges = [], cursorInfo } = source.data?.[field] ?? {}
  const cursorAfter = (info?: CursorInfo | null) => (info && getNextCursor(info)) || undefined
  const cursor = cursorAfter(cursorInfo)
  const nextPage = useNextPage(cursor)
  const variablesAfter = (info?: CursorInfo | null) =>
    ({ cursor: cursorAfter(info), ...(info && getNextVariables?.(info)) }) as Partial<Variables>

  async function loadNextPage() {
    // The list may have been reloaded meanwhile, by another screen too.
    const updateQuery = (held: Data, next: { fetchMoreResult: Data }) =>
      cursorAfter(held?.[field]?.cursorInfo) === cursor ? appendPage(field)(held, next) : held
    const variables = variablesAfter(cursorInfo)
    const answer = await source.fetchMore({ variables, updateQuery })
    return answer.data?.[field]
  }

  async function renew() {
    const ask = async (variables?: Partial<Variables>) => {
      // The list stays until there is one that is as long.
      const { data } = await source.fetchMore({ variables, updateQuery: held => held })
      return data?.[field] ? data : undefined
    }
    const isTooShort = (page?: Page | null) =>
      cursorAfter(page?.cursorInfo) !== undefined && Number(page?.edges.length) < edges.length

    let fresh = await ask()
    while (fresh && isTooShort(fresh[field])) {
      const next = await ask(variablesAfter(fresh[field]?.cursorInfo))
      fresh = next && appendPage(field)(fresh, { fetchMoreResult: next })
    }
    if (fresh) source.updateQuery(() => fresh)
  }

  const { data, loading, error, networkStatus } = source
  return {
    edges,
    cursorInfo,
    loading,
    hasFailed: !data && (Boolean(error) || networkStatus === NetworkStatus.refetch),
    refetch: () => source.refetch(),
    renew() {
      if (loading) return
      // What fails leaves the list as it is.
      const done = data ? renew() : source.refetch()
      done.catch(() => {})
    },
    hasMore: cursor !== undefined,
    isFetchingMore: nextPage.isAwaited,
    fetchMore() {
      if (!loading) void nextPage.ask(loadNextPage)
    },
    hasNextPageFailed: nextPage.failure !== undefined,
  }
}
