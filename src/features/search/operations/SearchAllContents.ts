import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { SearchAllContents as Found, SearchAllContentsVariables } from '@/core/data/types'
import { contentCursorFragment } from './contentFragments'

const query = gql`
  query searchAllContents(
    $query: String!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $sortType: ContentSortType
    $filter: ContentFilter
  ) {
    SearchAllContents(
      query: $query, size: $size, cursor: $cursor, cursorType: $cursorType,
      sortType: $sortType, filter: $filter
    ) { ...ContentCursor }
  }
  ${contentCursorFragment}
`

export default class SearchAllContents extends Query<Found, SearchAllContentsVariables> {
  static query = query
}

export const useSearchAllContents = defaultingHook(SearchAllContents)
