import { appendPage } from '@/core/data/paging/appendPage'
import type { CompactComment, CompactCommentCursor } from '@/core/data/types'
import type { QueryResult } from '@/core/data/useDocumentQuery'

/** What every request for comments and replies has in common: their pages are never out of date. */
export const pagedRequest = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: { singleFetch: true },
} as const

export interface CommentPages {
  comments: readonly CompactComment[]
  /** Unknown until the first page is there. */
  hasMore: boolean | undefined
  loading: boolean
  hasFailed: boolean
  /** The next page, or the first one again after a failure. */
  loadMore: () => void
}

/** The pages of one list of comments as they have arrived so far. */
export function readCommentPages<
  Field extends string,
  Variables extends { cursor?: string | null },
>(
  result: QueryResult<{ [key in Field]: CompactCommentCursor | null }, Variables>,
  field: Field,
): CommentPages {
  const { data, loading, error } = result
  const page = data?.[field]
  // An empty cursor would bring the first page again.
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
        updateQuery: appendPage(field),
      })
      .catch(() => {}) // The list stays as it was, and the reader can ask again.
  }

  return {
    comments: page?.edges ?? [],
    hasMore: page ? Boolean(cursor) : undefined,
    loading,
    hasFailed: Boolean(error) && !page,
    loadMore,
  }
}

export const withoutKnown = (
  comments: readonly CompactComment[],
  known: readonly CompactComment[],
) => comments.filter(({ id }) => !known.some(comment => comment.id === id))

/** Oldest first. */
export const compareByTime = (a: CompactComment, b: CompactComment) =>
  Date.parse(a.createdAt ?? '') - Date.parse(b.createdAt ?? '')
