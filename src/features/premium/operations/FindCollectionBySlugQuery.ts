import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindCollectionBySlug, FindCollectionBySlugVariables } from '@/core/data/types'
import { collectionFragment } from '@/core/records/collection'

const query = gql`
  query findCollectionBySlug($slug: String!) {
    FindCollectionBySlug(slug: $slug) { ...Collection }
  }
  ${collectionFragment}
`

export default class FindCollectionBySlugQuery extends Query<
  FindCollectionBySlug,
  FindCollectionBySlugVariables
> {
  static query = query
}

export const useFindCollectionBySlugQuery = plainHook(FindCollectionBySlugQuery)
