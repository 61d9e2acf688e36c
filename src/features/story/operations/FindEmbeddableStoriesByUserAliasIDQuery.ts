import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindEmbeddableStoriesByUserAliasID,
  FindEmbeddableStoriesByUserAliasIDVariables,
} from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'

const query = gql`
  query findEmbeddableStoriesByUserAliasID(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $userAliasID: ID
  ) {
    FindEmbeddableStoriesByUserAliasID(
      cursor: $cursor, cursorType: $cursorType, size: $size, userAliasID: $userAliasID,
      personalisationMethod: IMPRESSION
    ) { edges { ...StoryMini } }
  }
  ${storyMiniFragment}
`

export default class FindEmbeddableStoriesByUserAliasIDQuery extends Query<
  FindEmbeddableStoriesByUserAliasID,
  FindEmbeddableStoriesByUserAliasIDVariables
> {
  static query = query
}
