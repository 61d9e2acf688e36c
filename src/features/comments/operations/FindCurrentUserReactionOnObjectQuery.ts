import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindCurrentUserReactionOnObject,
  FindCurrentUserReactionOnObjectVariables,
} from '@/core/data/types'
import { userReactionFragment } from './reactionFragments'

const query = gql`
  query FindCurrentUserReactionOnObject($objectID: ID!, $objectType: UserReactionObjectType!) {
    FindCurrentUserReactionOnObject(objectID: $objectID, objectType: $objectType) { ...UserReaction }
  }
  ${userReactionFragment}
`

export default class FindCurrentUserReactionOnObjectQuery extends Query<
  FindCurrentUserReactionOnObject,
  FindCurrentUserReactionOnObjectVariables
> {
  static query = query
}

/** Not used by the app itself. */
export const useFindCurrentUserReactionOnObjectQuery = mergingHook(
  FindCurrentUserReactionOnObjectQuery,
)
