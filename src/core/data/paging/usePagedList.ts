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
  fetchMore: () => void
}

/** Nothing at the end of the list. */
export type NextCursor = (info: CursorInfo) => string | null | undefined

const whileHasMore: NextCursor = ({ hasMore, nextCursor }) => (hasMore ? nextCursor || '1' : null)

/** The list in one field of a query. Its further pages are cached under the first page's variables. */
export function usePagedList<
  Field extends string,
  Data extends Record<Field, Page | null>,
  Variables extends { cursor?: string | null },
>(
  source: QueryResult<Data, Variables>,
  field: Field,
  getNextCursor = whileHasMore,
): PagedList<NonNullable<Data[Field]>['edges'][number]> {
  const askNextPage = useNextPage()
  const { edges = [], cursorInfo } = source.data?.[field] ?? {}
  const cursorAfter = (info?: CursorInfo | null) => info && getNextCursor(info)

  function fetchMore() {
    const cursor = cursorAfter(cursorInfo)
    if (!cursor || source.loading) return
    // The list may have been reloaded meanwhile, by another screen too.
    const updateQuery = (held: Data, next: { fetchMoreResult: Data }) =>
      cursorAfter(held?.[field]?.cursorInfo) === cursor ? appendPage(field)(held, next) : held
    const variables = { cursor } as Partial<Variables>
    askNextPage({ fetchMore: () => source.fetchMore({ variables, updateQuery }) }, { cursor })
  }

  const { data, loading, error, networkStatus } = source
  const hasFailed = !data && (Boolean(error) || networkStatus === NetworkStatus.refetch)
  return { edges, cursorInfo, loading, hasFailed, refetch: () => source.refetch(), fetchMore }
}
