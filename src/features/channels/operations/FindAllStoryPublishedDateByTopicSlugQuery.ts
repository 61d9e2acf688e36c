import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindAllStoryPublishedDateByTopicSlug,
  FindAllStoryPublishedDateByTopicSlugVariables,
} from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'

const query = gql`
  query findAllStoryPublishedDateByTopicSlug(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $slug: String!
    $sortType: StorySortType!
  ) {
    FindAllStoryPublishedDateByTopicSlug(
      cursor: $cursor, cursorType: $cursorType, size: $size, slug: $slug, sortType: $sortType
    ) {
      edges { date count }
      cursorInfo { ...CursorInfo }
    }
  }
  ${cursorInfoFragment}
`

export default class FindAllStoryPublishedDateByTopicSlugQuery extends Query<
  FindAllStoryPublishedDateByTopicSlug,
  FindAllStoryPublishedDateByTopicSlugVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}

/** Not used by the app itself. */
export const useFindAllStoryPublishedDateByTopicSlugQuery = mergingHook(
  FindAllStoryPublishedDateByTopicSlugQuery,
)
