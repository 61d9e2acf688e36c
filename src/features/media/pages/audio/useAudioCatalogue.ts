/*
 * Loads the audio stories page by page and turns them into list items, provided that the feature
 * flag is on.
 */
import { useState } from 'react'
import { newestCursor } from '@/core/data/paging/newestCursor'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { refetchSources } from '@/core/data/refetchSources'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { toAudioListItem } from '../../audio/audioPlayerItem'
import { useFindAllAudioStoriesQuery } from '../../operations/FindAllAudioStoriesQuery'

/** All audio stories, newest first. Each page is fetched by date, so that a new story doesn't shift the pages. */
export function useAudioCatalogue() {
  const isEnabled = useFeature().isActive(FeatureFlagConstant.AUDIO_STORY)
  // The function is passed uncalled, so React runs it only for the first render. A new cursor on
  // each render would change the query's variables.
  const [cursor] = useState(newestCursor)
  const query = useFindAllAudioStoriesQuery({
    variables: { cursor, cursorType: 'BEFORE', size: 10 },
    notifyOnNetworkStatusChange: true,
    skip: !isEnabled,
  })
  const list = usePagedList(query, 'FindAllAudioStories', {
    getNextVariables: ({ cursorType }) => ({ cursorType: cursorType ?? 'BEFORE' }),
  })
  useRefetchCachedList(list)
  // Stories that can't be converted to a list item are dropped, so `items` can be shorter than
  // `edges`.
  return {
    ...list,
    items: list.edges.flatMap(story => toAudioListItem(story) ?? []),
    refresh() {
      // Does nothing while a request is running or the query is skipped.
      if (isEnabled && !list.loading) refetchSources(list)
    },
  }
}
