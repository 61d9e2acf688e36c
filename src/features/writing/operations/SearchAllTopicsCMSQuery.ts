import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { SearchAllTopicsCMS, SearchAllTopicsCMSVariables } from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { topicFragment } from '@/core/records/topic'

const query = gql`
  query SearchAllTopicsCMS(
    $query: String!
    $size: Int!
    $cursor: String!
    $topicType: TopicTypeFilter = REGULAR
    $sortType: CMSTopicSortType = CREATED_AT_DESC
  ) {
    SearchAllTopicsCMS(
      query: $query, size: $size, cursor: $cursor, cursorType: PAGE,
      filter: { showOnlyCollectionTopic: false, topicType: $topicType }, sortType: $sortType
    ) {
      edges { ...Topic }
      cursorInfo { ...CursorInfo }
    }
  }
  ${topicFragment}
  ${cursorInfoFragment}
`

export default class SearchAllTopicsCMSQuery extends Query<
  SearchAllTopicsCMS,
  SearchAllTopicsCMSVariables
> {
  static query = query
}
