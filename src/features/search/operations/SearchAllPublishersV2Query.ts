import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { SearchAllPublishersV2, SearchAllPublishersV2Variables } from '@/core/data/types'
import { publisherCursorFragment } from '@/core/records/story'

const query = gql`
  query searchAllPublishersV2(
    $query: String!
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
  ) {
    SearchAllPublishersV2(
      query: $query, size: $size, cursorType: $cursorType, cursor: $cursor
    ) { ...PublisherCursor }
  }
  ${publisherCursorFragment}
`

export default class SearchAllPublishersV2Query extends Query<
  SearchAllPublishersV2,
  SearchAllPublishersV2Variables
> {
  static query = query
}

export const useSearchAllPublishersV2 = defaultingHook(SearchAllPublishersV2Query)
