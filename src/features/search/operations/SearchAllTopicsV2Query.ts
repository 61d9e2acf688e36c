import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { SearchAllTopicsV2, SearchAllTopicsV2Variables } from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { topicFragment } from '@/core/records/topic'

const query = gql`
  query searchAllTopicsV2(
    $query: String!
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
  ) {
    SearchAllTopicsV2(query: $query, size: $size, cursorType: $cursorType, cursor: $cursor) {
      edges { ...Topic }
      cursorInfo { ...CursorInfo }
    }
  }
  ${topicFragment}
  ${cursorInfoFragment}
`

export default class SearchAllTopicsV2Query extends Query<
  SearchAllTopicsV2,
  SearchAllTopicsV2Variables
> {
  static query = query
}

export const useSearchAllTopicsV2Query = plainHook(SearchAllTopicsV2Query)
