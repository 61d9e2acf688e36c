import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindPrayScheduleByLocation,
  FindPrayScheduleByLocationVariables,
} from '@/core/data/types'
import { praySchedulePageFragment } from './praySchedulePageFragment'

const query = gql`
  query findPrayScheduleByLocation($location: String!, $isProvince: Boolean) {
    FindPrayScheduleByLocation(location: $location, isProvince: $isProvince) { ...PraySchedulePage }
  }
  ${praySchedulePageFragment}
`

export default class FindPrayScheduleByLocationQuery extends Query<
  FindPrayScheduleByLocation,
  FindPrayScheduleByLocationVariables
> {
  static query = query
}

export const useFindPrayScheduleByLocationQuery = plainHook(FindPrayScheduleByLocationQuery)
