import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { CountReactionOnObject, CountReactionOnObjectVariables } from '@/core/data/types'
import { reactionCountFragment } from './reactionFragments'

const query = gql`
  query CountReactionOnObject($objectID: ID!, $objectType: UserReactionObjectType!) {
    CountReactionOnObject(objectID: $objectID, objectType: $objectType) { ...ReactionCount }
  }
  ${reactionCountFragment}
`

export default class CountReactionOnObjectQuery extends Query<
  CountReactionOnObject,
  CountReactionOnObjectVariables
> {
  static query = query
}

/** Not used by the app itself. */
export const useCountReactionOnObjectQuery = mergingHook(CountReactionOnObjectQuery)
