import type { PagedFeedState } from '@/core/data/paging/usePagedFeed'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'

export type ListEndState = ReturnType<typeof getListEnd>

/** More comes by itself, so there is nothing to say; only a page that has failed gets a button. */
export function getListEnd({ loading, hasMore, hasNextPageFailed }: PagedFeedState) {
  if (loading) return 'loading'
  if (!hasMore) return 'finished'
  return hasNextPageFailed ? 'more' : 'waiting'
}

export const ListEnd = ({ state }: { state: ListEndState }) =>
  state === 'waiting' ? null : <FeedEnd state={state} />
