import { appendNextPage } from '@/core/data/paging/appendPage'
import type { CompactComment, CompactCommentCursor } from '@/core/data/types'
import type { QueryResult } from '@/core/data/useDocumentQuery'

/** The options of all queries for comments and replies. These lists are fetched even if they are in the cache. */
export const pagedRequest = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: { singleFetch: true },
} as const

export interface CommentPages {
  comments: readonly CompactComment[]
  /** Undefined until the first page has loaded. */
  hasMore: boolean | undefined
  loading: boolean
  hasFailed: boolean
  /** Fetches the next page, or the first one again if that has failed. */
  loadMore: () => void
}

/** The loaded pages of a comment list, with their state. */
export function readCommentPages<
  Field extends string,
  Variables extends { cursor?: string | null },
>(
  result: QueryResult<{ [key in Field]: CompactCommentCursor | null }, Variables>,
  field: Field,
): CommentPages {
  const { data, loading, error } = result
  const page = data?.[field]
  // An empty cursor would fetch the first page again.
  const cursor = page?.cursorInfo.hasMore && page.cursorInfo.nextCursor

  const loadMore = () => {
    if (loading) return
    if (!page) {
      result.refetch().catch(() => {})
      return
    }
    if (!cursor) return
    const variables = { cursor } as Partial<Variables>
    result
      .fetchMore({
        variables,
        updateQuery: appendNextPage(field),
      })
      .catch(() => {}) // The list stays unchanged, and the reader can try again.
  }

  return {
    comments: page?.edges ?? [],
    hasMore: page ? Boolean(cursor) : undefined,
    loading,
    hasFailed: Boolean(error) && !page,
    loadMore,
  }
}

export const excludeComments = (
  comments: readonly CompactComment[],
  excluded: readonly CompactComment[],
) => comments.filter(({ id }) => !excluded.some(comment => comment.id === id))

/** Sorts from oldest to newest. */
export const compareByTime = (a: CompactComment, b: CompactComment) =>
  Date.parse(a.createdAt ?? '') - Date.parse(b.createdAt ?? '')
