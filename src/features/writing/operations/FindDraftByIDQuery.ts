import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindDraftByID, FindDraftByIDVariables } from '@/core/data/types'
import { draftFragment } from './draftFragments'

const query = gql`
  query findDraftByID($id: ID!) {
    FindDraftByID(id: $id) { ...Draft }
  }
  ${draftFragment}
`

export default class FindDraftByIDQuery extends Query<FindDraftByID, FindDraftByIDVariables> {
  static query = query
}
