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

  async function loadNextPage() {
    // The list may have been reloaded meanwhile, by another screen too.
    const updateQuery = (held: Data, next: { fetchMoreResult: Data }) =>
      cursorAfter(held?.[field]?.cursorInfo) === cursor ? appendPage(field)(held, next) : held
    const variables = { cursor, ...(cursorInfo && getNextVariables?.(cursorInfo)) }
    const answer = await source.fetchMore({
      variables: variables as Partial<Variables>,
      updateQuery,
    })
    return answer.data?.[field]
  }

  const { data, loading, error, networkStatus } = source
  return {
    edges,
    cursorInfo,
    loading,
    hasFailed: !data && (Boolean(error) || networkStatus === NetworkStatus.refetch),
    refetch: () => source.refetch(),
    hasMore: cursor !== undefined,
    isFetchingMore: nextPage.isAwaited,
    fetchMore() {
      if (!loading) void nextPage.ask(loadNextPage)
    },
    hasNextPageFailed: nextPage.failure !== undefined,
  }
}
