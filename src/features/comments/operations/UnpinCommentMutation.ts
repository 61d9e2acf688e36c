import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { UnpinComment, UnpinCommentVariables } from '@/core/data/types'
import { pinnedCommentFragment } from './commentFragments'

const mutation = gql`
  mutation unpinComment($unpinComment: PinCommentInput!) {
    UnpinComment(unpinComment: $unpinComment) { ...PinnedComment }
  }
  ${pinnedCommentFragment}
`

export default class UnpinCommentMutation extends Mutation<UnpinComment, UnpinCommentVariables> {
  static mutation = mutation
}
