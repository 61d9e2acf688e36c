import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllCommentsByHighlightedIDAndStorySlug,
  FindAllCommentsByHighlightedIDAndStorySlugVariables,
} from '@/core/data/types'
import { compactCommentFragment } from './commentFragments'

const query = gql`
  query findAllCommentsByHighlightedIDAndStorySlug(
    $highlightedID: ID!
    $cursorType: CursorType!
    $size: Int = 1
    $storySlug: String!
    $storyType: CommentObjectType
  ) {
    FindAllCommentsByHighlightedIDAndStorySlug(
      highlightedID: $highlightedID, cursorType: $cursorType, size: $size,
      storySlug: $storySlug, storyType: $storyType
    ) {
      __typename
      edges {
        ...CompactComment
        highlightedChildComment
          @connection(key: "HighlightedChildComment", filter: ["id", "$highlightedID"]) {
          ...CompactComment
        }
      }
    }
  }
  ${compactCommentFragment}
`

export default class FindAllCommentsByHighlightedIDAndStorySlugQuery extends Query<
  FindAllCommentsByHighlightedIDAndStorySlug,
  FindAllCommentsByHighlightedIDAndStorySlugVariables
> {
  static query = query
}
