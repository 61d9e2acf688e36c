import { useMemo } from 'react'
import { mergingHook } from '@/core/data/queryHooks'
import type { StoryMini } from '@/core/data/types'
import FindEmbeddableStoriesByUserAliasIDQuery from '../operations/FindEmbeddableStoriesByUserAliasIDQuery'

/** The stories that were shown inside other stories. `pickEmbeddableStory` clears the set when no new story is left. */
const autoEmbeddedStoryIDs = new Set<string>()

export const cacheAutoEmbedStory = (id: string) => autoEmbeddedStoryIDs.add(id)

/** Chooses a story to show inside the current one. Returns it with `loading` and `refetch`. */
export function useFindEmbeddableStories(userAliasID: string, currentStoryID: string) {
  const { data, previousData, loading, refetch } = useEmbeddableStoriesQuery({
    variables: { cursor: '1', cursorType: 'PAGE', size: 2, userAliasID },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  const latestData = data ?? previousData
  // Memoized, because `autoEmbeddedStoryIDs` changes when the card is shown. Without this the next render would choose
  // another story.
  const story = useMemo(
    () =>
      pickEmbeddableStory(
        latestData?.FindEmbeddableStoriesByUserAliasID?.edges ?? [],
        currentStoryID,
        autoEmbeddedStoryIDs,
      ),
    [latestData, currentStoryID],
  )
  return [story, loading, refetch] as const
}

export const useEmbeddableStoriesQuery = mergingHook(FindEmbeddableStoriesByUserAliasIDQuery)

/**
 * The first story that is neither the current one nor in `shownIDs`. If there is none, `shownIDs` is cleared, and
 * `stories[0]` is returned.
 */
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
