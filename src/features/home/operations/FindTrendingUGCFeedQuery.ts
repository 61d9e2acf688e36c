import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindTrendingUGCFeed, FindTrendingUGCFeedVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query FindTrendingUGCFeed(
    $filters: UGCTrendingFilter
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
  ) {
    FindTrendingUGCFeed(
      filters: $filters, cursor: $cursor, cursorType: $cursorType, size: $size
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindTrendingUGCFeedQuery extends Query<
  FindTrendingUGCFeed,
  FindTrendingUGCFeedVariables
> {
  static query = query
}

export const useFindTrendingUGCFeedQuery = plainHook(FindTrendingUGCFeedQuery)
