import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  GetNewCreatedChildrenComment,
  GetNewCreatedChildrenCommentVariables,
} from '@/core/data/types'
import { compactCommentFragment } from './commentFragments'

const query = gql`
  query GetNewCreatedChildrenComment($parentID: String!) {
    GetNewCreatedChildrenComment(parentID: $parentID) @client { ...CompactComment }
  }
  ${compactCommentFragment}
`

export default class GetNewCreatedChildrenCommentQuery extends Query<
  GetNewCreatedChildrenComment,
  GetNewCreatedChildrenCommentVariables
> {
  static query = query
}
