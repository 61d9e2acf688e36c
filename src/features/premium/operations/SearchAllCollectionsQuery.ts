import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { SearchAllCollections, SearchAllCollectionsVariables } from '@/core/data/types'
import { collectionCursorFragment } from '@/core/records/collection'

const query = gql`
  query searchAllCollections(
    $query: String!
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $topicID: ID
    $sortType: CollectionSortType
  ) {
    SearchAllCollections(
      query: $query, cursor: $cursor, cursorType: $cursorType, size: $size, topicID: $topicID,
      sortType: $sortType
    ) { ...CollectionCursor }
  }
  ${collectionCursorFragment}
`

export default class SearchAllCollectionsQuery extends Query<
  SearchAllCollections,
  SearchAllCollectionsVariables
> {
  static query = query
}

export const useSearchAllCollectionsQuery = plainHook(SearchAllCollectionsQuery)
