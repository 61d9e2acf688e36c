import { usePagedList } from '@/core/data/paging/usePagedList'
import type { CursorInfo } from '@/core/data/types'
import type { QueryResult } from '@/core/data/useDocumentQuery'
import { useStableCallback } from '@/shell/useStableCallback'

/** The results of one query. A button fetches the next page. */
export function useSearchResults<
  Field extends string,
  Data extends Record<Field, { edges: unknown[]; cursorInfo: CursorInfo } | null>,
  Variables extends { cursor?: string | null },
>(source: QueryResult<Data, Variables>, field: Field, laterVariables: Partial<Variables> = {}) {
  const { edges, cursorInfo, loading, hasMore, fetchMore } = usePagedList(source, field, {
    getNextVariables: () => laterVariables,
  })
  const more: 'loading' | 'more' | 'finished' = loading ? 'loading' : hasMore ? 'more' : 'finished'
  // A new function would re-render the button's row.
  return { edges: cursorInfo ? edges : undefined, more, showMore: useStableCallback(fetchMore) }
}
