import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { GetPersonalisationFeed, GetPersonalisationFeedVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query getPersonalisationFeed(
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
    $aliasID: ID!
  ) {
    GetPersonalisationFeed(
      size: $size, cursor: $cursor, cursorType: $cursorType, aliasID: $aliasID
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class GetPersonalisationFeedQuery extends Query<
  GetPersonalisationFeed,
  GetPersonalisationFeedVariables
> {
  static query = query
  static defaultContext = { deduplicate: true }
}
