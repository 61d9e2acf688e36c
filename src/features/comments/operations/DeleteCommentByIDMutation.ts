import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { DeleteCommentByID, DeleteCommentByIDVariables } from '@/core/data/types'
import { compactCommentFragment } from './commentFragments'

const mutation = gql`
  mutation deleteCommentByID($objectID: ID!) {
    DeleteCommentByID(objectID: $objectID) { ...CompactComment }
  }
  ${compactCommentFragment}
`

export default class DeleteCommentByIDMutation extends Mutation<
  DeleteCommentByID,
  DeleteCommentByIDVariables
> {
  static mutation = mutation
}
