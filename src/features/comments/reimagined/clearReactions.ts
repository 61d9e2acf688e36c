import type { ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'

/** Removes the reaction counts of refreshed cards from the cache, so that the cards fetch them again. */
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
