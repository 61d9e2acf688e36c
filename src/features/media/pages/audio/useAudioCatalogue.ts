import { NetworkStatus } from '@apollo/client'
import { useState } from 'react'
import { appendPage } from '@/core/data/paging/appendPage'
import { useNextPage } from '@/core/data/paging/useNextPage'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { toAudioListItem } from '../../audio/audioPlayerItem'
import { useFindAllAudioStoriesQuery } from '../../operations/FindAllAudioStoriesQuery'

const size = 10
const updateQuery = appendPage('FindAllAudioStories')

/** Pages count back from one moment, so that a story published meanwhile doesn't move them. */
export function useAudioCatalogue() {
  const isOn = useFeature().isActive(FeatureFlagConstant.AUDIO_STORY)
  const [cursor, setCursor] = useState(() => new Date().toISOString())
  const query = useFindAllAudioStoriesQuery({
    variables: { cursor, cursorType: 'BEFORE', size },
    notifyOnNetworkStatusChange: true,
    skip: !isOn,
  })
  const askForPage = useNextPage()
  const { loading, error, networkStatus } = query
  // The stories stay through a refresh, also through one that fails.
  const list = (query.data ?? query.previousData)?.FindAllAudioStories

  return {
    items: list?.edges.flatMap(story => toAudioListItem(story) ?? []) ?? [],
    loading,
    error,
    isRefreshing: loading && networkStatus !== NetworkStatus.fetchMore,
    refresh() {
      if (isOn && !loading) setCursor(new Date().toISOString())
    },
    fetchMore() {
      const info = query.data?.FindAllAudioStories?.cursorInfo
      if (loading || !info?.hasMore || !info.nextCursor) return
      askForPage(
        { fetchMore: page => query.fetchMore({ ...page, updateQuery }) },
        { cursor: info.nextCursor, cursorType: info.cursorType ?? 'BEFORE', size },
      )
    },
  }
}
