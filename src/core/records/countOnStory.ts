import type { ApolloCache } from '@apollo/client'
import type { StoryStatistic } from '@/core/data/types'
import { storyStatisticFragment } from './story'

/** Moves one of a story's counters by a step, wherever its stored statistic is drawn. */
export function countOnStory(
  cache: ApolloCache,
  { storyID, storyType }: { storyID: string; storyType: string },
  counter: 'likeCount' | 'commentCount',
  step: 1 | -1,
) {
  cache.updateFragment<StoryStatistic>(
    {
      id: `StoryStatistic:${storyID}:${storyType}`,
      fragment: storyStatisticFragment,
      fragmentName: 'StoryStatistic',
    },
    statistic => statistic && { ...statistic, [counter]: (statistic[counter] ?? 0) + step },
  )
}
