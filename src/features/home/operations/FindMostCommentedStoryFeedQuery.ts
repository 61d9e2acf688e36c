import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindMostCommentedStoryFeed,
  FindMostCommentedStoryFeedVariables,
} from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query FindMostCommentedStoryFeed(
    $filters: MostCommentStoryFilter
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
  ) {
    FindMostCommentedStoryFeed(
      filters: $filters, size: $size, cursor: $cursor, cursorType: $cursorType
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindMostCommentedStoryFeedQuery extends Query<
  FindMostCommentedStoryFeed,
  FindMostCommentedStoryFeedVariables
> {
  static query = query
}

export const useFindMostCommentedStoryFeedQuery = plainHook(FindMostCommentedStoryFeedQuery)
