import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindTrendingSearch, FindTrendingSearchVariables } from '@/core/data/types'

const query = gql`
  query findTrendingSearch($size: Int!, $cursor: String!, $cursorType: CursorType!) {
    FindTrendingSearch(size: $size, cursor: $cursor, cursorType: $cursorType) { searchQuery }
  }
`

export default class FindTrendingSearchQuery extends Query<
  FindTrendingSearch,
  FindTrendingSearchVariables
> {
  static query = query
}
