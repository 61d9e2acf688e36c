import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { PinComment, PinCommentVariables } from '@/core/data/types'
import { pinnedCommentFragment } from './commentFragments'

const mutation = gql`
  mutation pinComment($pinComment: PinCommentInput!) {
    PinComment(pinComment: $pinComment) { ...PinnedComment }
  }
  ${pinnedCommentFragment}
`

export default class PinCommentMutation extends Mutation<PinComment, PinCommentVariables> {
  static mutation = mutation
}
