import { appendPage } from '@/core/data/paging/appendPage'
import type { QueryResult } from '@/core/data/useDocumentQuery'
import type { Found } from './composeSearchResultData'

interface Page {
  edges: readonly unknown[]
  cursorInfo: { hasMore: boolean | null; nextCursor: string | null }
}

type EdgeOf<Answer> = Answer extends { edges: readonly (infer Edge)[] } ? Edge : never

/** The hits of one search, whose further pages are joined here: the cache keeps them apart. */
export function foundBy<
  Field extends string,
  Data extends Record<Field, Page | null>,
  Variables extends { cursor?: string | null; size: number },
>(
  { data, loading, fetchMore }: QueryResult<Data, Variables>,
  field: Field,
  next?: Partial<Variables>,
): Found<EdgeOf<Data[Field]>> {
  const page = data?.[field]
  const hasMore = Boolean(page?.cursorInfo.hasMore)
  return {
    edges: page?.edges as EdgeOf<Data[Field]>[] | undefined,
    more: loading ? 'loading' : hasMore ? 'more' : 'finished',
    showMore() {
      if (loading || !hasMore) return
      fetchMore({
        variables: { cursor: page?.cursorInfo.nextCursor, ...next } as Partial<Variables>,
        updateQuery: appendPage(field),
        // The button stays for another try.
      }).catch(() => {})
    },
  }
}
