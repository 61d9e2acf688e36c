import { useMemo } from 'react'
import { mergingHook } from '@/core/data/queryHooks'
import type { StoryMini } from '@/core/data/types'
import FindEmbeddableStoriesByUserAliasIDQuery from '../operations/FindEmbeddableStoriesByUserAliasIDQuery'

/** What has been shown inside other stories since the app started. */
const autoEmbeddedStoryIDs = new Set<string>()

export const cacheAutoEmbedStory = (id: string) => autoEmbeddedStoryIDs.add(id)

/** Picks the story to show inside the one being read: the story, whether it loads, and a reload. */
export function useFindEmbeddableStories(userAliasID: string, currentStoryID: string) {
  const { data, previousData, loading, refetch } = useEmbeddableStoriesQuery({
    variables: { cursor: '1', cursorType: 'PAGE', size: 2, userAliasID },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  const answer = data ?? previousData
  // A story that is shown meanwhile must not change the choice.
  const story = useMemo(
    () =>
      pickEmbeddableStory(
        answer?.FindEmbeddableStoriesByUserAliasID?.edges ?? [],
        currentStoryID,
        autoEmbeddedStoryIDs,
      ),
    [answer, currentStoryID],
  )
  return [story, loading, refetch] as const
}

export const useEmbeddableStoriesQuery = mergingHook(FindEmbeddableStoriesByUserAliasIDQuery)

/** The first that is neither being read nor shown yet. Without one everything may be shown again. */
export function pickEmbeddableStory(
  stories: readonly StoryMini[],
  currentStoryID: string,
  shownIDs: Set<string>,
): StoryMini | undefined {
  const fresh = stories.find(({ id }) => id !== currentStoryID && !shownIDs.has(id))
  if (fresh) return fresh
  shownIDs.clear()
  return stories[0]
}
