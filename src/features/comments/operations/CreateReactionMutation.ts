import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { CreateReaction, CreateReactionVariables } from '@/core/data/types'

const mutation = gql`
  mutation createReaction(
    $objectID: ID!
    $objectType: UserReactionObjectType!
    $reactionType: UserReactionType!
  ) {
    CreateReaction(
      userReaction: { objectID: $objectID, objectType: $objectType, reactionType: $reactionType }
    ) { id }
  }
`

export default class CreateReactionMutation extends Mutation<
  CreateReaction,
  CreateReactionVariables
> {
  static mutation = mutation
}
