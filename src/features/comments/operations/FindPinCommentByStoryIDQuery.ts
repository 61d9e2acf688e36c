import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindPinCommentByStoryID, FindPinCommentByStoryIDVariables } from '@/core/data/types'
import { pinnedCommentFragment } from './commentFragments'

const query = gql`
  query findPinCommentByStoryID($storyID: ID!, $storyType: CommentObjectType) {
    FindPinCommentByStoryID(storyID: $storyID, storyType: $storyType) { ...PinnedComment }
  }
  ${pinnedCommentFragment}
`

export default class FindPinCommentByStoryIDQuery extends Query<
  FindPinCommentByStoryID,
  FindPinCommentByStoryIDVariables
> {
  static query = query
}
