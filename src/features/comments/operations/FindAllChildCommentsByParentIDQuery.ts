import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllChildCommentsByParentID,
  FindAllChildCommentsByParentIDVariables,
} from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { compactCommentCursorFragment } from './commentFragments'

const query = gql`
  query findAllChildCommentsByParentID(
    $parentID: ID!
    $cursor: String!
    $cursorType: CursorType!
    $size: Int = 10
    $highlight: ID
  ) {
    FindAllChildCommentsByParentID(
      parentID: $parentID, cursor: $cursor, cursorType: $cursorType, size: $size,
      highlight: $highlight
    ) { ...CompactCommentCursor }
  }
  ${compactCommentCursorFragment}
`

const queryCursor = gql`
  query findAllChildCommentsByParentIDCursor(
    $parentID: ID!
    $cursor: String!
    $cursorType: CursorType!
    $size: Int = 10
    $highlight: ID
  ) {
    FindAllChildCommentsByParentID(
      parentID: $parentID, cursor: $cursor, cursorType: $cursorType, size: $size,
      highlight: $highlight
    ) {
      __typename
      cursorInfo { ...CursorInfo }
    }
  }
  ${cursorInfoFragment}
`

export default class FindAllChildCommentsByParentIDQuery extends Query<
  FindAllChildCommentsByParentID,
  FindAllChildCommentsByParentIDVariables
> {
  static query = query
  static queryCursor = queryCursor
}
