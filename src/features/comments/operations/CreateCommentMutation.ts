import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateComment, CreateCommentVariables } from '@/core/data/types'
import { compactCommentFragment } from './commentFragments'

const mutation = gql`
  mutation createComment($comment: CommentInput!) {
    CreateComment(comment: $comment) { ...CompactComment }
  }
  ${compactCommentFragment}
`

export default class CreateCommentMutation extends Mutation<CreateComment, CreateCommentVariables> {
  static mutation = mutation
}

export const useCreateCommentMutation = mutationHook(CreateCommentMutation)
