import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindLatestCreatedOrUpdatedCollections,
  FindLatestCreatedOrUpdatedCollectionsVariables,
} from '@/core/data/types'
import { collectionSimpleFragment } from '@/core/records/collection'

const query = gql`
  query findLatestCreatedOrUpdatedCollections {
    FindLatestCreatedOrUpdatedCollections { ...CollectionSimple }
  }
  ${collectionSimpleFragment}
`

export default class FindLatestCreatedOrUpdatedCollectionsQuery extends Query<
  FindLatestCreatedOrUpdatedCollections,
  FindLatestCreatedOrUpdatedCollectionsVariables
> {
  static query = query
}

export const useFindLatestCreatedOrUpdatedCollectionsQuery = plainHook(
  FindLatestCreatedOrUpdatedCollectionsQuery,
)
