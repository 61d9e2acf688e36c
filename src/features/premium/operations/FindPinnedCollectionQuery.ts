import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindPinnedCollection, FindPinnedCollectionVariables } from '@/core/data/types'
import { collectionSimpleFragment } from '@/core/records/collection'
import { simpleTopicFragment } from '@/core/records/topic'

const query = gql`
  query findPinnedCollection($category: CollectionCategory!) {
    FindPinnedCollection(category: $category) {
      ...CollectionSimple
      topics { ...SimpleTopic }
    }
  }
  ${collectionSimpleFragment}
  ${simpleTopicFragment}
`

export default class FindPinnedCollectionQuery extends Query<
  FindPinnedCollection,
  FindPinnedCollectionVariables
> {
  static query = query
}

export const useFindPinnedCollectionQuery = plainHook(FindPinnedCollectionQuery)
