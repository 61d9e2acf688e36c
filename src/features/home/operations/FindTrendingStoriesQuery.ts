import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindTrendingStories,
  FindTrendingStoriesByChannelSlug,
  FindTrendingStoriesByChannelSlugVariables,
  FindTrendingStoriesVariables,
} from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findTrendingStories(
    $topicID: ID
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $userAliasID: ID
  ) {
    FindTrendingStories(
      topicID: $topicID, cursor: $cursor, cursorType: $cursorType, size: $size,
      userAliasID: $userAliasID
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

const queryByChannelSlug = gql`
  query findTrendingStoriesByChannelSlug(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $channelSlug: String!
    $userAliasID: ID
  ) {
    FindTrendingStoriesByChannelSlug(
      cursor: $cursor, cursorType: $cursorType, size: $size, channelSlug: $channelSlug,
      userAliasID: $userAliasID
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindTrendingStoriesQuery extends Query<
  FindTrendingStories,
  FindTrendingStoriesVariables
> {
  static query = query
  static queryByChannelSlug = queryByChannelSlug
  static defaultContext = { deduplicate: true }
}

export const useFindTrendingStoriesQuery = plainHook(FindTrendingStoriesQuery)

export const useFindTrendingStoriesByChannelSlugQuery = plainHook<
  FindTrendingStoriesByChannelSlug,
  FindTrendingStoriesByChannelSlugVariables
>({ query: queryByChannelSlug })
