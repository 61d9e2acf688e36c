import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllObjectsLikedByUserID,
  FindAllObjectsLikedByUserIDVariables,
} from '@/core/data/types'
import { likeCursorFragment } from '@/core/records/story'

const query = gql`
  query findAllObjectsLikedByUserID(
    $userID: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
  ) {
    FindAllObjectsLikedByUserID(
      userID: $userID, cursor: $cursor, cursorType: $cursorType, size: $size
    ) { ...LikeCursor }
  }
  ${likeCursorFragment}
`

export default class FindAllObjectsLikedByUserIDQuery extends Query<
  FindAllObjectsLikedByUserID,
  FindAllObjectsLikedByUserIDVariables
> {
  static query = query
}
