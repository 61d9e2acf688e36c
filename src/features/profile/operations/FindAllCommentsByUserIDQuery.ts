import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllCommentsByUserID, FindAllCommentsByUserIDVariables } from '@/core/data/types'
import { commentCursorFragment } from '@/features/comments/operations/commentFragments'

const query = gql`
  query findAllCommentsByUserID(
    $userID: ID!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
  ) {
    FindAllCommentsByUserID(
      userID: $userID, size: $size, cursor: $cursor, cursorType: $cursorType
    ) { ...CommentCursor }
  }
  ${commentCursorFragment}
`

export default class FindAllCommentsByUserIDQuery extends Query<
  FindAllCommentsByUserID,
  FindAllCommentsByUserIDVariables
> {
  static query = query
}

export const useFindAllCommentsByUserIDQuery = plainHook(FindAllCommentsByUserIDQuery)
