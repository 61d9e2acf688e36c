import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindRelatedStories, FindRelatedStoriesVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findRelatedStories(
    $storyID: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $userAliasID: ID
  ) {
    FindRelatedStories(
      storyID: $storyID, cursor: $cursor, cursorType: $cursorType, size: $size,
      userAliasID: $userAliasID
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindRelatedStoriesQuery extends Query<
  FindRelatedStories,
  FindRelatedStoriesVariables
> {
  static query = query
}
