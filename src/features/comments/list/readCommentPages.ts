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

  const loadMore = () => {
    if (loading) return
    if (!page) {
      result.refetch().catch(() => {})
      return
    }
    if (!page.cursorInfo.hasMore) return
    const variables = { cursor: page.cursorInfo.nextCursor ?? '' } as Partial<Variables>
    result
      .fetchMore({
        variables,
        updateQuery: (previous, { fetchMoreResult }) => ({
          ...previous,
          [field]: appendPage(previous[field], fetchMoreResult[field]),
        }),
      })
      .catch(() => {}) // The list stays as it was, and the reader can ask again.
  }

  return {
    comments: page?.edges ?? [],
    hasMore: page ? Boolean(page.cursorInfo.hasMore) : undefined,
    loading,
    hasFailed: Boolean(error) && !page,
    loadMore,
  }
}

/** Comments move from page to page while others are written, so that one may come twice. */
export function appendPage(
  list: CompactCommentCursor | null,
  page: CompactCommentCursor | null | undefined,
): CompactCommentCursor | null {
  if (!list || !page) return list
  return { ...page, edges: [...list.edges, ...withoutKnown(page.edges, list.edges)] }
}

export const withoutKnown = (
  comments: readonly CompactComment[],
  known: readonly CompactComment[],
) => comments.filter(({ id }) => !known.some(comment => comment.id === id))
