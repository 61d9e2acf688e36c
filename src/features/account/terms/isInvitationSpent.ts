import type { ApolloClient } from '@apollo/client'
import { isNotFound } from '@/core/data/errors'
import type { IsPublisherUserInvitationValidByInvitationToken } from '@/core/data/types'
import IsPublisherUserInvitationValidByInvitationTokenQuery from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'

/** Whether an invitation that was valid just now has been accepted meanwhile. */
export const isInvitationSpent = (client: ApolloClient, invitationToken: string) =>
  client
    .query<IsPublisherUserInvitationValidByInvitationToken>({
      query: IsPublisherUserInvitationValidByInvitationTokenQuery.query,
      variables: { invitationToken },
      fetchPolicy: 'no-cache',
    })
    .then(({ data }) => data?.IsPublisherUserInvitationValidByInvitationToken === false, isNotFound)
