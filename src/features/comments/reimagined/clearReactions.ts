import type { ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'

/** Forgets the reaction counts of refreshed cards, which then ask for them anew. */
export function clearReactions(
  { cache }: Pick<ApolloClient, 'cache'>,
  objects: CountReactionOnObjectVariables[],
) {
  for (const { objectID, objectType } of objects) {
    cache.evict({
      id: 'ROOT_QUERY',
      fieldName: 'CountReactionOnObject',
      args: { objectID, objectType },
    })
  }
  cache.gc()
}
