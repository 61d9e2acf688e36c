import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindReadHistoryByUserAliasID,
  FindReadHistoryByUserAliasIDVariables,
} from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query FindReadHistoryByUserAliasID(
    $cursor: String
    $size: Int!
    $cursorType: CursorType = PAGE
    $userAliasID: ID!
  ) {
    FindReadHistoryByUserAliasID(
      cursor: $cursor, userAliasID: $userAliasID, size: $size, cursorType: $cursorType
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindReadHistoryByUserAliasIDQuery extends Query<
  FindReadHistoryByUserAliasID,
  FindReadHistoryByUserAliasIDVariables
> {
  static query = query
}
