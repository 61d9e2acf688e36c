import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { GetGlobalFeed, GetGlobalFeedVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query GetGlobalFeed($cursor: String!, $cursorType: CursorType = BEFORE, $size: Int = 10) {
    GetGlobalFeed(size: $size, cursor: $cursor, cursorType: $cursorType) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class GetGlobalFeedQuery extends Query<GetGlobalFeed, GetGlobalFeedVariables> {
  static query = query
  static defaultContext = { deduplicate: true }
}

/** Not used by the app itself. */
export const useGetGlobalFeedQueryQuery = plainHook(GetGlobalFeedQuery)
