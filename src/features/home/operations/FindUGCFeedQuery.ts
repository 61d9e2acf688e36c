import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindUGCFeed, FindUGCFeedVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query FindUGCFeed($cursor: String, $cursorType: CursorType!, $size: Int!) {
    FindUGCFeed(cursor: $cursor, cursorType: $cursorType, size: $size) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindUGCFeedQuery extends Query<FindUGCFeed, FindUGCFeedVariables> {
  static query = query
}

export const useFindUGCFeedQuery = plainHook(FindUGCFeedQuery)
