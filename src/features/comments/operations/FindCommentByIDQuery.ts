import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindCommentByID, FindCommentByIDVariables } from '@/core/data/types'
import { commentFragment } from './commentFragments'

const query = gql`
  query findCommentByID($commentID: ID!) {
    FindCommentByID(commentID: $commentID) { ...Comment }
  }
  ${commentFragment}
`

export default class FindCommentByIDQuery extends Query<FindCommentByID, FindCommentByIDVariables> {
  static query = query
}
