import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindStoryFeedByChannelSlug,
  FindStoryFeedByChannelSlugVariables,
} from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findStoryFeedByChannelSlug(
    $channelSlug: String!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $userAliasID: ID
  ) {
    FindStoryFeedByChannelSlug(
      channelSlug: $channelSlug, size: $size, cursor: $cursor, cursorType: $cursorType,
      userAliasID: $userAliasID
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindStoryFeedByChannelSlugQuery extends Query<
  FindStoryFeedByChannelSlug,
  FindStoryFeedByChannelSlugVariables
> {
  static query = query
  static defaultContext = { deduplicate: true }
}
