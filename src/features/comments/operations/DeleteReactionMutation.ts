import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { DeleteReaction, DeleteReactionVariables } from '@/core/data/types'

const mutation = gql`
  mutation deleteReaction(
    $objectID: ID!
    $objectType: UserReactionObjectType!
    $reactionType: UserReactionType!
  ) {
    DeleteReaction(
      userReaction: { objectID: $objectID, objectType: $objectType, reactionType: $reactionType }
    ) { id }
  }
`

export default class DeleteReactionMutation extends Mutation<
  DeleteReaction,
  DeleteReactionVariables
> {
  static mutation = mutation
}
