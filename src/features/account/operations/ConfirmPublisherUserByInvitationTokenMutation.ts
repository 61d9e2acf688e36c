import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  ConfirmPublisherUserByInvitationToken,
  ConfirmPublisherUserByInvitationTokenVariables,
} from '@/core/data/types'

const mutation = gql`
  mutation confirmPublisherUserByInvitationToken($invitationToken: String!) {
    ConfirmPublisherUserByInvitationToken(invitationToken: $invitationToken)
  }
`

export default class ConfirmPublisherUserByInvitationTokenMutation extends Mutation<
  ConfirmPublisherUserByInvitationToken,
  ConfirmPublisherUserByInvitationTokenVariables
> {
  static mutation = mutation
}

export const useConfirmPublisherUserByInvitationTokenMutation = mutationHook(
  ConfirmPublisherUserByInvitationTokenMutation,
)
