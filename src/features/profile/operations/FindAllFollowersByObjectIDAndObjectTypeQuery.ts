import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindAllFollowersByObjectIDAndObjectType,
  FindAllFollowersByObjectIDAndObjectTypeVariables,
} from '@/core/data/types'
import { userCursorFragment } from '@/core/records/user'

const query = gql`
  query findAllFollowersByObjectIDAndObjectType(
    $objectID: ID!
    $size: Int = 10
    $cursor: String
    $cursorType: CursorType!
    $objectType: FollowObjectType!
  ) {
    FindAllFollowersByObjectIDAndObjectType(
      objectID: $objectID, size: $size, cursor: $cursor, cursorType: $cursorType,
      objectType: $objectType
    ) { ...UserCursor }
  }
  ${userCursorFragment}
`

export default class FindAllFollowersByObjectIDAndObjectTypeQuery extends Query<
  FindAllFollowersByObjectIDAndObjectType,
  FindAllFollowersByObjectIDAndObjectTypeVariables
> {
  static query = query
}

export const useFindAllFollowersByObjectIDAndObjectTypeQuery = mergingHook(
  FindAllFollowersByObjectIDAndObjectTypeQuery,
)
