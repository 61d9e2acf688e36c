import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type {
  ConfirmPublisherUserByInvitationID,
  ConfirmPublisherUserByInvitationIDVariables,
} from '@/core/data/types'

const mutation = gql`
  mutation confirmPublisherUserByInvitationID($invitationID: ID!) {
    ConfirmPublisherUserByInvitationID(invitationID: $invitationID)
  }
`

export default class ConfirmPublisherUserByInvitationIDMutation extends Mutation<
  ConfirmPublisherUserByInvitationID,
  ConfirmPublisherUserByInvitationIDVariables
> {
  static mutation = mutation
}
