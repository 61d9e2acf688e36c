import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  IsCurrentUserLikeObjectIDAndObjectType,
  IsCurrentUserLikeObjectIDAndObjectTypeVariables,
} from '@/core/data/types'

const query = gql`
  query isCurrentUserLikeObjectIDAndObjectType($objectID: ID!, $objectType: LikeObjectType!) {
    IsCurrentUserLikeObjectIDAndObjectType(objectID: $objectID, objectType: $objectType)
  }
`

export default class IsCurrentUserLikeObjectIDAndObjectTypeQuery extends Query<
  IsCurrentUserLikeObjectIDAndObjectType,
  IsCurrentUserLikeObjectIDAndObjectTypeVariables
> {
  static query = query
}

export const useIsCurrentUserLikeObjectIDAndObjectTypeQuery = plainHook(
  IsCurrentUserLikeObjectIDAndObjectTypeQuery,
)
