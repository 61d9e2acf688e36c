import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindPersonalisedContentFeed,
  FindPersonalisedContentFeedVariables,
} from '@/core/data/types'
import { contentCursorFragment } from '@/features/search/operations/contentFragments'

const query = gql`
  query FindPersonalisedContentFeed(
    $userAliasID: ID!
    $filters: PersonalisedContentFeedFilter
    $cursor: String
    $cursorType: CursorType!
    $size: Int = 10
  ) {
    FindPersonalisedContentFeed(
      userAliasID: $userAliasID, filters: $filters, size: $size, cursor: $cursor,
      cursorType: $cursorType
    ) { ...ContentCursor }
  }
  ${contentCursorFragment}
`

export default class FindPersonalisedContentFeedQuery extends Query<
  FindPersonalisedContentFeed,
  FindPersonalisedContentFeedVariables
> {
  static query = query
  static defaultContext = { deduplicate: true }
}
