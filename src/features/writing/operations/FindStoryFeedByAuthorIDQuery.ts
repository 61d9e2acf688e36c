import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindStoryFeedByAuthorID, FindStoryFeedByAuthorIDVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findStoryFeedByAuthorID(
    $authorID: ID!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $isUGCOnly: Boolean
  ) {
    FindStoryFeedByAuthorID(
      authorID: $authorID, size: $size, cursor: $cursor, cursorType: $cursorType,
      clientType: APP, isUGCOnly: $isUGCOnly
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindStoryFeedByAuthorIDQuery extends Query<
  FindStoryFeedByAuthorID,
  FindStoryFeedByAuthorIDVariables
> {
  static query = query
}

export const useFindStoryFeedByAuthorIDQuery = plainHook(FindStoryFeedByAuthorIDQuery)
