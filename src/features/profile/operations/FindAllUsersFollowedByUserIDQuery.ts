import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindAllUsersFollowedByUserID,
  FindAllUsersFollowedByUserIDVariables,
} from '@/core/data/types'
import { userCursorFragment } from '@/core/records/user'

const query = gql`
  query findAllUsersFollowedByUserID(
    $userID: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int = 10
  ) {
    FindAllUsersFollowedByUserID(
      userID: $userID, cursor: $cursor, cursorType: $cursorType, size: $size
    ) { ...UserCursor }
  }
  ${userCursorFragment}
`

export default class FindAllUsersFollowedByUserIDQuery extends Query<
  FindAllUsersFollowedByUserID,
  FindAllUsersFollowedByUserIDVariables
> {
  static query = query
}

export const useFindAllUsersFollowedByUserIDQuery = mergingHook(FindAllUsersFollowedByUserIDQuery)
