import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindPersonalisedTopics, FindPersonalisedTopicsVariables } from '@/core/data/types'
import { topicCursorFragment } from '@/core/records/topic'

const query = gql`
  query FindPersonalisedTopics(
    $userAliasID: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
  ) {
    FindPersonalisedTopics(
      userAliasID: $userAliasID, cursor: $cursor, cursorType: $cursorType, size: $size
    ) { ...TopicCursor }
  }
  ${topicCursorFragment}
`

export default class FindPersonalisedTopicsQuery extends Query<
  FindPersonalisedTopics,
  FindPersonalisedTopicsVariables
> {
  static query = query
}

export const useFindPersonalisedTopicsQuery = defaultingHook(FindPersonalisedTopicsQuery)
