import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllCollections, FindAllCollectionsVariables } from '@/core/data/types'
import { collectionCursorFragment } from '@/core/records/collection'

const query = gql`
  query findAllCollections(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $type: CollectionType!
    $sortType: CollectionSortType
    $filter: CollectionFilter
  ) {
    FindAllCollections(
      cursor: $cursor, cursorType: $cursorType, size: $size, type: $type, sortType: $sortType,
      filter: $filter
    ) { ...CollectionCursor }
  }
  ${collectionCursorFragment}
`

export default class FindAllCollectionsQuery extends Query<
  FindAllCollections,
  FindAllCollectionsVariables
> {
  static query = query
}

export const useFindAllCollectionsQuery = plainHook(FindAllCollectionsQuery)
