import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindCurrentUserContentStatistic,
  FindCurrentUserContentStatisticVariables,
} from '@/core/data/types'

const query = gql`
  query findCurrentUserContentStatistic($userID: ID!) {
    draft: FindAllCurrentUserDraftStoriesV2(
      cursor: "1", cursorType: PAGE, size: 1, status: IN_PROGRESS, isUGCOnly: true
    ) { cursorInfo { count } }
    pending: FindAllCurrentUserStoryPublicationSubmissionsByStatus(
      cursor: "1", cursorType: PAGE, size: 1, status: PENDING_REVIEW
    ) { cursorInfo { count } }
    rejected: FindAllCurrentUserStoryPublicationSubmissionsByStatus(
      cursor: "1", cursorType: PAGE, size: 1, status: REJECTED
    ) { cursorInfo { count } }
    scheduled: FindAllCurrentUserDraftStoriesV2(
      cursor: "1", cursorType: PAGE, size: 1, status: APPROVED, isUGCOnly: true,
      isScheduled: true
    ) { cursorInfo { count } }
    published: FindStoryFeedByAuthorID(
      cursor: "1", cursorType: PAGE, size: 1, authorID: $userID, isUGCOnly: true
    ) { cursorInfo { count } }
  }
`

export default class FindCurrentUserContentStatisticQuery extends Query<
  FindCurrentUserContentStatistic,
  FindCurrentUserContentStatisticVariables
> {
  static query = query
}

export const useFindCurrentUserContentStatisticQuery = plainHook(
  FindCurrentUserContentStatisticQuery,
)
