import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { BlockUser, BlockUserVariables } from '@/core/data/types'

const mutation = gql`
  mutation blockUser($userID: ID!) {
    BlockUser(userID: $userID)
  }
`

export default class BlockUserMutation extends Mutation<BlockUser, BlockUserVariables> {
  static mutation = mutation
}
