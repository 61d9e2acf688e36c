import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { ObtainStoryStatistics, ObtainStoryStatisticsVariables } from '@/core/data/types'
import { storyStatisticFragment } from '@/core/records/story'

const query = gql`
  query obtainStoryStatistics($storyID: ID!, $storyType: StatisticStoryType) {
    ObtainStoryStatistics(storyID: $storyID, storyType: $storyType) { ...StoryStatistic }
  }
  ${storyStatisticFragment}
`

export default class ObtainStoryStatisticsQuery extends Query<
  ObtainStoryStatistics,
  ObtainStoryStatisticsVariables
> {
  static query = query
}

export const useObtainStoryStatisticsQuery = plainHook(ObtainStoryStatisticsQuery)
