import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllParentCommentsByStoryID,
  FindAllParentCommentsByStoryIDVariables,
} from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { compactCommentCursorFragment } from './commentFragments'

const query = gql`
  query findAllParentCommentsByStoryID(
    $storyId: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int = 10
    $highlight: ID
    $sortType: SortType = CREATED_AT_DESC
    $excludePinned: Boolean
    $storyType: CommentObjectType
  ) {
    FindAllParentCommentsByStoryID(
      storyID: $storyId, cursor: $cursor, cursorType: $cursorType, size: $size,
      highlight: $highlight, sortType: $sortType, excludePinned: $excludePinned,
      storyType: $storyType
    ) { ...CompactCommentCursor }
  }
  ${compactCommentCursorFragment}
`

const queryCursor = gql`
  query findAllParentCommentsByStoryIDCursor(
    $storyId: ID!
    $cursor: String
    $cursorType: CursorType!
    $size: Int = 10
    $highlight: ID
    $sortType: SortType = CREATED_AT_DESC
    $excludePinned: Boolean
    $storyType: CommentObjectType
  ) {
    FindAllParentCommentsByStoryID(
      storyID: $storyId, cursor: $cursor, cursorType: $cursorType, size: $size,
      highlight: $highlight, sortType: $sortType, excludePinned: $excludePinned,
      storyType: $storyType
    ) {
      __typename
      cursorInfo { ...CursorInfo }
    }
  }
  ${cursorInfoFragment}
`

export default class FindAllParentCommentsByStoryIDQuery extends Query<
  FindAllParentCommentsByStoryID,
  FindAllParentCommentsByStoryIDVariables
> {
  static query = query
  static queryCursor = queryCursor
}

export const useFindAllParentCommentsByStoryIDQuery = plainHook(FindAllParentCommentsByStoryIDQuery)
