import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindDraftBySlug, FindDraftBySlugVariables } from '@/core/data/types'
import { draftFragment } from './draftFragments'

const query = gql`
  query findDraftBySlug($slug: String!) {
    FindDraftBySlug(slug: $slug) { ...Draft }
  }
  ${draftFragment}
`

export default class FindDraftBySlugQuery extends Query<FindDraftBySlug, FindDraftBySlugVariables> {
  static query = query
}
