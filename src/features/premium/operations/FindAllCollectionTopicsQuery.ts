import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllCollectionTopics, FindAllCollectionTopicsVariables } from '@/core/data/types'
import { collectionTopicCursorFragment } from '@/core/records/collection'

const query = gql`
  query findAllCollectionTopics(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $collectionCursorOption: CollectionCursorOption
    $filter: CollectionTopicFilter
  ) {
    FindAllCollectionTopics(
      cursor: $cursor, cursorType: $cursorType, size: $size,
      collectionCursorOption: $collectionCursorOption, filter: $filter
    ) { ...CollectionTopicCursor }
  }
  ${collectionTopicCursorFragment}
`

export default class FindAllCollectionTopicsQuery extends Query<
  FindAllCollectionTopics,
  FindAllCollectionTopicsVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}

export const useFindAllCollectionTopicsQuery = plainHook(FindAllCollectionTopicsQuery)
