import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  GetNewCreatedParentComment,
  GetNewCreatedParentCommentVariables,
} from '@/core/data/types'
import { compactCommentFragment } from './commentFragments'

const query = gql`
  query GetNewCreatedParentComment($storyID: String!) {
    GetNewCreatedParentComment(storyID: $storyID) @client { ...CompactComment }
  }
  ${compactCommentFragment}
`

export default class GetNewCreatedParentCommentQuery extends Query<
  GetNewCreatedParentComment,
  GetNewCreatedParentCommentVariables
> {
  static query = query
}
