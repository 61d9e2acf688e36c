import { useState } from 'react'
import { newestCursor } from '@/core/data/paging/newestCursor'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllParentCommentsByStoryIDCursor,
  FindAllParentCommentsByStoryIDCursorVariables,
} from '@/core/data/types'
import { useObtainStoryStatisticsQuery } from '@/features/home/operations/ObtainStoryStatisticsQuery'
import { useCommentContext } from '../CommentContext'
import FindAllParentCommentsByStoryIDQuery, {
  useFindAllParentCommentsByStoryIDQuery,
} from '../operations/FindAllParentCommentsByStoryIDQuery'
import { useGetNewCreatedParentComments } from '../useGetNewCreatedParentComments'
import { composeCommentRows } from './composeCommentRows'
import { compareByTime, excludeComments, pagedRequest, readCommentPages } from './readCommentPages'
import { useHighlightedComment } from './useHighlightedComment'
import { usePinnedComment } from './usePinnedComment'

const field = 'FindAllParentCommentsByStoryID'

const useCount = plainHook<
  FindAllParentCommentsByStoryIDCursor,
  FindAllParentCommentsByStoryIDCursorVariables
>({ query: FindAllParentCommentsByStoryIDQuery.queryCursor })

/** All data for the list of a story's comments, with the functions that load more. */
export function useStoryComments(highlightedID: string | undefined, storySlug: string, size = 10) {
  const { storyId, storyType = 'STORY' } = useCommentContext()
  const [newest] = useState(newestCursor)
  const [shouldFetchNewer, setShouldFetchNewer] = useState(false)
  const own = useGetNewCreatedParentComments(storyId)
  const { pinned, pinnedBy, ...pin } = usePinnedComment()
  const { anchor, ...highlighted } = useHighlightedComment(highlightedID, storySlug)

  const request = {
    storyId,
    storyType,
    size,
    // Also fetches the pinned comment, which `composeCommentRows` shows only at the top. When another comment is pinned
    // instead, the previously pinned one appears at its place by date.
    excludePinned: false,
    cursor: anchor?.createdAt ?? newest,
  }
  const older = readCommentPages(
    useFindAllParentCommentsByStoryIDQuery({
      ...pagedRequest,
      variables: { ...request, cursorType: 'BEFORE' },
      skip: highlighted.loading || highlighted.hasFailed,
    }),
    field,
  )
  const newer = readCommentPages(
    useFindAllParentCommentsByStoryIDQuery({
      ...pagedRequest,
      variables: { ...request, cursorType: 'AFTER' },
      skip: !anchor || !shouldFetchNewer,
    }),
    field,
  )
  const newerCount = useCount({
    ...pagedRequest,
    variables: { ...request, cursorType: 'AFTER' },
    skip: !anchor,
  })
  const newerTotal = newerCount.data?.[field]?.cursorInfo.count ?? 0
  const isPinnedNewer = pinned && anchor && compareByTime(pinned, anchor) > 0
  const newerShownCount =
    newer.comments.length + excludeComments(isPinnedNewer ? [pinned] : [], newer.comments).length
  const remaining = Math.max(newerTotal - newerShownCount, 0)

  const statistics = useObtainStoryStatisticsQuery({
    variables: { storyID: storyId, storyType: storyType === 'AUDIO_STORY' ? null : storyType },
  })

  return {
    count: statistics.data?.ObtainStoryStatistics?.commentCount ?? 0,
    rows: composeCommentRows({
      pinned,
      own,
      anchor,
      newer: newer.comments,
      older: older.comments,
    }),
    pinnedBy,
    anchorID: anchor?.id,
    highlightedReply: anchor?.highlightedChildComment ?? undefined,
    older,
    newer: {
      received: newer.comments,
      loading: newer.loading,
      remaining,
      // If only the count has failed, the newer comments can still be loaded.
      hasMore: newer.hasMore !== false && (remaining > 0 || Boolean(newerCount.error)),
      loadMore: () => (shouldFetchNewer ? newer.loadMore() : setShouldFetchNewer(true)),
    },
    isLoadingInitially:
      older.hasMore === undefined && (older.loading || highlighted.loading || pin.loading),
    hasFailed: highlighted.hasFailed || older.hasFailed,
    retry: () => (highlighted.hasFailed ? highlighted.retry() : older.loadMore()),
  }
}
