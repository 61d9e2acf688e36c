import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { UpdateReaction, UpdateReactionVariables } from '@/core/data/types'

const mutation = gql`
  mutation updateReaction(
    $objectID: ID!
    $objectType: UserReactionObjectType!
    $reactionType: UserReactionType!
  ) {
    UpdateReaction(
      userReaction: { objectID: $objectID, objectType: $objectType, reactionType: $reactionType }
    ) { id }
  }
`

export default class UpdateReactionMutation extends Mutation<
  UpdateReaction,
  UpdateReactionVariables
> {
  static mutation = mutation
}
