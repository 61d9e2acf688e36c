import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindContentFeed, FindContentFeedVariables } from '@/core/data/types'
import { contentFeedCursorFragment } from '@/core/records/contentFeed'

const query = gql`
  query FindContentFeed(
    $filters: ContentFeedFilter
    $cursor: String
    $cursorType: CursorType!
    $size: Int = 10
    $sortType: ContentFeedSortType
  ) {
    FindContentFeed(
      filters: $filters, size: $size, cursor: $cursor, cursorType: $cursorType,
      sortType: $sortType
    ) { ...ContentFeedCursor }
  }
  ${contentFeedCursorFragment}
`

export default class FindContentFeedQuery extends Query<FindContentFeed, FindContentFeedVariables> {
  static query = query
  static defaultContext = { deduplicate: true }
}

export const useFindContentFeedQuery = plainHook(FindContentFeedQuery)
