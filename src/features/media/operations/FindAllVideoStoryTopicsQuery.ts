/*
 * Defines the query for the topics of video stories. It selects the edges alone, without page
 * information.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllVideoStoryTopics, FindAllVideoStoryTopicsVariables } from '@/core/data/types'
import { topicFragment } from '@/core/records/topic'

/**
 * GraphQL names are case-sensitive, so the small s in the filter type's "Videostory" must not be
 * changed here alone.
 */
const query = gql`
  query FindAllVideoStoryTopics($filter: FindAllVideostoryTopicsFilter) {
    FindAllVideoStoryTopics(filter: $filter) { edges { ...Topic } }
  }
  ${topicFragment}
`

export default class FindAllVideoStoryTopicsQuery extends Query<
  FindAllVideoStoryTopics,
  FindAllVideoStoryTopicsVariables
> {
  static query = query
}

export const useFindAllVideoStoryTopicsQuery = plainHook(FindAllVideoStoryTopicsQuery)
