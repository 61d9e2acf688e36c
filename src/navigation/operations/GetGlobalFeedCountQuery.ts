import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { GetGlobalFeedCount, GetGlobalFeedCountVariables } from '@/core/data/types'

const query = gql`
  query GetGlobalFeedCount(
    $cursor: String!
    $cursorType: CursorType = BEFORE
    $size: Int = 10
  ) {
    GetGlobalFeed(size: $size, cursor: $cursor, cursorType: $cursorType) { cursorInfo { count } }
  }
`

export default class GetGlobalFeedCountQuery extends Query<
  GetGlobalFeedCount,
  GetGlobalFeedCountVariables
> {
  static query = query
}
