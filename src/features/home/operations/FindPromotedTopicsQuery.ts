import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindPromotedTopics, FindPromotedTopicsVariables } from '@/core/data/types'
import { topicFragment } from '@/core/records/topic'

const query = gql`
  query findPromotedTopics($page: Int!, $size: Int!, $filter: PromotedTopicFilter) {
    FindPromotedTopics(page: $page, size: $size, filter: $filter) { ...Topic }
  }
  ${topicFragment}
`

export default class FindPromotedTopicsQuery extends Query<
  FindPromotedTopics,
  FindPromotedTopicsVariables
> {
  static query = query
}

export const useFindPromotedTopicsQuery = defaultingHook(FindPromotedTopicsQuery)
