import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindLiveBlogIDs, FindLiveBlogIDsVariables } from '@/core/data/types'

const query = gql`
  query findLiveBlogIDs($slug: String!) {
    FindDraftBySlug(slug: $slug) {
      id
      storyAddOns {
        object { ... on LiveBlog { id } }
      }
    }
  }
`

export default class FindLiveBlogIDsQuery extends Query<FindLiveBlogIDs, FindLiveBlogIDsVariables> {
  static query = query
}
