import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindCountFollowedByUserIDAndObjectType,
  FindCountFollowedByUserIDAndObjectTypeVariables,
} from '@/core/data/types'

const query = gql`
  query findCountFollowedByUserIDAndObjectType($userID: ID!, $objectType: FollowObjectType!) {
    FindCountFollowedByUserIDAndObjectType(userID: $userID, objectType: $objectType)
  }
`

export default class FindCountFollowedByUserIDAndObjectTypeQuery extends Query<
  FindCountFollowedByUserIDAndObjectType,
  FindCountFollowedByUserIDAndObjectTypeVariables
> {
  static query = query
}

export const useFindCountFollowedByUserIDAndObjectTypeQuery = mergingHook(
  FindCountFollowedByUserIDAndObjectTypeQuery,
)
