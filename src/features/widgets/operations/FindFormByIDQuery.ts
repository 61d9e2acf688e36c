import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindFormByID, FindFormByIDVariables } from '@/core/data/types'
import { formFragment } from '@/core/records/form'

const query = gql`
  query FindFormByID($id: ID!) {
    FindFormByID(id: $id) { ...Form }
  }
  ${formFragment}
`

export default class FindFormByIDQuery extends Query<FindFormByID, FindFormByIDVariables> {
  static query = query
}
