import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindLatestDailyDigest, FindLatestDailyDigestVariables } from '@/core/data/types'
import { dailyDigestFragment } from './dailyDigestFragment'

const query = gql`
  query findLatestDailyDigest {
    FindLatestDailyDigest { ...DailyDigest }
  }
  ${dailyDigestFragment}
`

export default class FindLatestDailyDigestQuery extends Query<
  FindLatestDailyDigest,
  FindLatestDailyDigestVariables
> {
  static query = query
}
