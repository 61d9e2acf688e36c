import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  IsUserFollowingObjectIDAndObjectType,
  IsUserFollowingObjectIDAndObjectTypeVariables,
} from '@/core/data/types'

const query = gql`
  query isUserFollowingObjectIDAndObjectType($objectID: ID!, $objectType: FollowObjectType!) {
    IsUserFollowingObjectIDAndObjectType(objectID: $objectID, objectType: $objectType)
  }
`

export default class IsUserFollowingObjectIDAndObjectTypeQuery extends Query<
  IsUserFollowingObjectIDAndObjectType,
  IsUserFollowingObjectIDAndObjectTypeVariables
> {
  static query = query
}

export const useIsUserFollowingObjectIDAndObjectTypeQuery = mergingHook(
  IsUserFollowingObjectIDAndObjectTypeQuery,
)
