import { useApolloClient } from '@apollo/client/react'
import { isStoredForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import FindAllUserVotesByUserIDAndPollingIDQuery, {
  useFindAllUserVotesByUserIDAndPollingIDQuery,
} from '../operations/FindAllUserVotesByUserIDAndPollingIDQuery'
import HasCurrentUserVotedPollingQuery, {
  useHasCurrentUserVotedPollingQuery,
} from '../operations/HasCurrentUserVotedPollingQuery'

/** Whether the reader has voted in a poll, maybe on another phone. False for a guest. */
export function usePollingUserFlagHandler(pollingID: string) {
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const isSignedIn = Boolean(reader.data?.FindCurrentUser)
  const flag = useHasCurrentUserVotedPollingQuery({
    variables: { pollingID },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isSignedIn,
  })
  return {
    hasVoted: isSignedIn && Boolean(flag.data?.HasCurrentUserVotedPolling),
    loading: reader.loading || flag.loading,
    error: reader.error ?? flag.error,
  }
}

/** The reader's own votes in a poll. */
export function useSelectedVotesHandler(pollingID: string) {
  const userID = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  const { data } = useFindAllUserVotesByUserIDAndPollingIDQuery({
    variables: { pollingID, userID: userID ?? '' },
    skip: !userID,
  })
  const records = userID ? data?.FindAllUserVotesByUserIDAndPollingID : undefined
  return records?.find(record => record.pollingID === pollingID)?.votes ?? []
}

/**
 * Refetches the reader's votes after a failed vote. The server accepts one vote per reader, and may already have it:
 * from another phone, or from this request if only the response was lost. The results then replace the choices.
 */
export function useFailedVoteHandler(pollingID: string) {
  const client = useApolloClient()
  const userID = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  return async (error: DataError) => {
    if (!userID || isStoredForReplay(error)) return
    const request = { fetchPolicy: 'network-only', context: lookUpContext } as const
    await lookUpOutcome(async () => {
      const { query } = FindAllUserVotesByUserIDAndPollingIDQuery
      await client.query({ ...request, query, variables: { pollingID, userID } })
      const flag = HasCurrentUserVotedPollingQuery.query
      await client.query({ ...request, query: flag, variables: { pollingID } })
    })
  }
}
