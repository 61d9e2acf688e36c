import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindCountFollowerByObjectIDAndObjectType,
  FindCountFollowerByObjectIDAndObjectTypeVariables,
} from '@/core/data/types'

const query = gql`
  query findCountFollowerByObjectIDAndObjectType(
    $objectID: ID!
    $objectType: FollowObjectType!
  ) {
    FindCountFollowerByObjectIDAndObjectType(objectID: $objectID, objectType: $objectType)
  }
`

export default class FindCountFollowerByObjectIDAndObjectTypeQuery extends Query<
  FindCountFollowerByObjectIDAndObjectType,
  FindCountFollowerByObjectIDAndObjectTypeVariables
> {
  static query = query
}

export const useFindCountFollowerByObjectIDAndObjectTypeQuery = mergingHook(
  FindCountFollowerByObjectIDAndObjectTypeQuery,
)
