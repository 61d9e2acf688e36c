import { refetchSources } from '@/core/data/refetchSources'
import type { Story, StorySimple } from '@/core/data/types'
import { useFindStoryBySlugQuery, useFindStorySimpleBySlugQuery } from './FindStoryBySlugQuery'

/** A story as far as it has arrived: its text, sponsor and editors come with the full record. */
export type LoadedStory = StorySimple & Partial<Story>

/**
 * Reads a story twice at once: its light record, which stands in for the full one until that is
 * there. `loading` tells about the full one, which is asked for anew on every visit.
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
