import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindProfileBySlug, FindProfileBySlugVariables } from '@/core/data/types'
import { publisherFragment, userFragment } from './user'

const query = gql`
  query findProfileBySlug($slug: String!) {
    FindProfileBySlug(slug: $slug) {
      __typename
      ... on User { ...User }
      ... on Publisher { ...Publisher }
    }
  }
  ${userFragment}
  ${publisherFragment}
`

export default class FindProfileBySlugQuery extends Query<
  FindProfileBySlug,
  FindProfileBySlugVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true }
}

export const useFindProfileBySlugQuery = mergingHook(FindProfileBySlugQuery)
