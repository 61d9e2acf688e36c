import { refetchSources } from '@/core/data/refetchSources'
import type { Story, StorySimple } from '@/core/data/types'
import { useFindStoryBySlugQuery, useFindStorySimpleBySlugQuery } from './FindStoryBySlugQuery'

/** A story of which perhaps only the light query has loaded. Its text, sponsor and editors come with the full one. */
export type LoadedStory = StorySimple & Partial<Story>

/**
 * Sends two queries for a story at once, a light one and the full one, and returns the light story until the full one
 * has loaded. `loading` is true while the full story is loading, also when it is refetched on a later visit.
 */
export function useStoryHandler(slug: string) {
  const light = useFindStorySimpleBySlugQuery({
    variables: { slug },
    notifyOnNetworkStatusChange: true,
  })
  const full = useFindStoryBySlugQuery({
    variables: { slug },
    context: { persistedQuery: true },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const story: LoadedStory | null | undefined =
    full.data?.FindStoryBySlug ?? light.data?.FindStoryBySlug
  return {
    story: story ?? undefined,
    loading: full.loading,
    error: full.error ?? light.error,
    refetch: () => refetchSources(full, light.error && light),
  }
}
