import { useApolloClient } from '@apollo/client/react'
import type { CursorInfo } from '@/core/data/types'
import { clearReactions } from '@/features/comments/reimagined/clearReactions'
import FindContentFeedQuery from '../../operations/FindContentFeedQuery'
import { composeLatestSections } from './composeLatestSections'
import { useCardFeed } from './useCardFeed'

/** The rows of all content of the platform, newest first. */
export function useComposeLatestSectionData() {
  const client = useApolloClient()
  const feed = useCardFeed(FindContentFeedQuery, {
    variables: {
      cursorType: 'BEFORE',
      size: 10,
      sortType: 'PUBLISHED_AT_DESC',
      filters: { storyTypes: ['STORY', 'QUICK_STORY', 'VIDEO_STORY'] },
    },
    getPage: data => data.FindContentFeed,
    getNextCursor: cursorInfo => (hasOlderPage(cursorInfo) ? cursorInfo.nextCursor : undefined),
  })
  const { loading, fetchMore } = feed
  const edges = feed.hasResponse ? feed.entries : undefined
  const error = feed.error ?? feed.failure?.error

  async function refetch() {
    if (loading || !(await feed.refetch())) return
    const shown = (edges ?? []).flatMap(({ objectID, objectType }) =>
      objectType === 'AUDIO_STORY' ? [] : { objectID, objectType },
    )
    if (shown.length > 0) clearReactions(client, shown)
  }

  return {
    data: composeLatestSections({ ...feed, edges }),
    loading,
    error,
    refetch,
    fetchMore,
  }
}

/**
 * The cursor of the next page is a time. If it is half a day or more in the future, the server's data is wrong, and the
 * feed would never end.
 */
export function hasOlderPage(cursorInfo: CursorInfo | null | undefined) {
  if (!cursorInfo?.hasMore) return false
  const halfADay = 12 * 60 * 60 * 1000
  return Date.parse(cursorInfo.nextCursor ?? '') - Date.now() < halfADay
}
