import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { SearchAllCollectionsV2, SearchAllCollectionsV2Variables } from '@/core/data/types'
import { collectionCursorFragment } from '@/core/records/collection'

const query = gql`
  query searchAllCollectionsV2(
    $query: String!
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
    $filter: CollectionFilter
  ) {
    SearchAllCollectionsV2(
      query: $query, size: $size, cursorType: $cursorType, cursor: $cursor, filter: $filter
    ) { ...CollectionCursor }
  }
  ${collectionCursorFragment}
`

export default class SearchAllCollectionsV2Query extends Query<
  SearchAllCollectionsV2,
  SearchAllCollectionsV2Variables
> {
  static query = query
}

export const useSearchAllCollectionsV2 = defaultingHook(SearchAllCollectionsV2Query)
