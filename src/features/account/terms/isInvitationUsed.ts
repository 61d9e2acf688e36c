import type { ApolloClient } from '@apollo/client'
import { isNotFound } from '@/core/data/errors'
import type { IsPublisherUserInvitationValidByInvitationToken } from '@/core/data/types'
import IsPublisherUserInvitationValidByInvitationTokenQuery from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'

/** Whether an invitation that was valid before has been accepted in the meantime. */
export const isInvitationUsed = (client: ApolloClient, invitationToken: string) =>
  client
    .query<IsPublisherUserInvitationValidByInvitationToken>({
      query: IsPublisherUserInvitationValidByInvitationTokenQuery.query,
      variables: { invitationToken },
      fetchPolicy: 'no-cache',
    })
    .then(({ data }) => data?.IsPublisherUserInvitationValidByInvitationToken === false, isNotFound)
