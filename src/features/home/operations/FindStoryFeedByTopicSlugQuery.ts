import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { lazyHook, plainHook } from '@/core/data/queryHooks'
import type {
  FindStoryFeedByTopicSlug,
  FindStoryFeedByTopicSlugVariables,
  FindStoryMicroFeedByTopicSlug,
  FindStoryMicroFeedByTopicSlugVariables,
} from '@/core/data/types'
import { storyCursorFragment, storyMicroCursorFragment } from '@/core/records/story'

const query = gql`
  query findStoryFeedByTopicSlug(
    $slug: String!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $sortType: StorySortType
    $publishedDate: String
  ) {
    FindStoryFeedByTopicSlug(
      slug: $slug, size: $size, cursor: $cursor, cursorType: $cursorType, clientType: APP,
      sortType: $sortType, publishedDate: $publishedDate
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

const microFeedQuery = gql`
  query findStoryMicroFeedByTopicSlug(
    $slug: String!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $sortType: StorySortType
    $publishedDate: String
  ) {
    FindStoryFeedByTopicSlug(
      slug: $slug, size: $size, cursor: $cursor, cursorType: $cursorType, clientType: APP,
      sortType: $sortType, publishedDate: $publishedDate
    ) { ...StoryMicroCursor }
  }
  ${storyMicroCursorFragment}
`

export default class FindStoryFeedByTopicSlugQuery extends Query<
  FindStoryFeedByTopicSlug,
  FindStoryFeedByTopicSlugVariables
> {
  static query = query
  static microFeedQuery = microFeedQuery
  static defaultContext = { deduplicate: true }
}

export const useFindStoryFeedByTopicSlugQuery = plainHook(FindStoryFeedByTopicSlugQuery)

/** Not used by the app itself. */
export const useLazyindStoryMicroFeedByTopicSlugQuery = lazyHook<
  FindStoryMicroFeedByTopicSlug,
  FindStoryMicroFeedByTopicSlugVariables
>({ query: microFeedQuery })
