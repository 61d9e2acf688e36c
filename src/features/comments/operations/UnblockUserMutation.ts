import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { UnblockUser, UnblockUserVariables } from '@/core/data/types'

const mutation = gql`
  mutation unblockUser($userID: ID!) {
    UnblockUser(userID: $userID)
  }
`

export default class UnblockUserMutation extends Mutation<UnblockUser, UnblockUserVariables> {
  static mutation = mutation
}
