import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  IsPublisherUserInvitationValidByInvitationToken,
  IsPublisherUserInvitationValidByInvitationTokenVariables,
} from '@/core/data/types'

const query = gql`
  query isPublisherUserInvitationValidByInvitationToken($invitationToken: String!) {
    IsPublisherUserInvitationValidByInvitationToken(invitationToken: $invitationToken)
  }
`

export default class IsPublisherUserInvitationValidByInvitationTokenQuery extends Query<
  IsPublisherUserInvitationValidByInvitationToken,
  IsPublisherUserInvitationValidByInvitationTokenVariables
> {
  static query = query
}

export const useIsPublisherUserInvitationValidByInvitationTokenQuery = plainHook(
  IsPublisherUserInvitationValidByInvitationTokenQuery,
)
