import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindContentFeedByCollectionSlug,
  FindContentFeedByCollectionSlugVariables,
} from '@/core/data/types'
import { contentFeedCursorFragment } from '@/core/records/contentFeed'

const query = gql`
  query findContentFeedByCollectionSlug(
    $collectionSlug: String!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $sortType: ContentFeedSortType
  ) {
    FindContentFeedByCollectionSlug(
      collectionSlug: $collectionSlug, size: $size, cursor: $cursor, cursorType: $cursorType,
      sortType: $sortType
    ) { ...ContentFeedCursor }
  }
  ${contentFeedCursorFragment}
`

export default class FindContentFeedByCollectionSlugQuery extends Query<
  FindContentFeedByCollectionSlug,
  FindContentFeedByCollectionSlugVariables
> {
  static query = query
}

export const useFindContentFeedByCollectionSlugQuery = plainHook(
  FindContentFeedByCollectionSlugQuery,
)
