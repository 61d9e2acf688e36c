import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindDailyDigestByID, FindDailyDigestByIDVariables } from '@/core/data/types'
import { dailyDigestFragment } from './dailyDigestFragment'

const query = gql`
  query findDailyDigestByID($id: ID!) {
    FindDailyDigestByID(id: $id) { ...DailyDigest }
  }
  ${dailyDigestFragment}
`

export default class FindDailyDigestByIDQuery extends Query<
  FindDailyDigestByID,
  FindDailyDigestByIDVariables
> {
  static query = query
}
