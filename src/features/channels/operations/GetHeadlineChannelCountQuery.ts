import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { GetHeadlineChannelCount, GetHeadlineChannelCountVariables } from '@/core/data/types'

const query = gql`
  query getHeadlineChannelCount(
    $cursor: String = "1"
    $cursorType: CursorType = PAGE
    $size: Int = 3
    $channelSlug: String!
    $placement: Placement = CHANNEL
  ) {
    FindAllActiveHeadlines(
      cursor: $cursor, cursorType: $cursorType, size: $size, channelSlug: $channelSlug,
      placement: $placement
    ) { cursorInfo { count } }
  }
`

export default class GetHeadlineChannelCountQuery extends Query<
  GetHeadlineChannelCount,
  GetHeadlineChannelCountVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}
