import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindAllUserVotesByUserIDAndPollingIDQuery } from '../operations/FindAllUserVotesByUserIDAndPollingIDQuery'
import { useHasCurrentUserVotedPollingQuery } from '../operations/HasCurrentUserVotedPollingQuery'

/** Whether the reader has voted in a poll, maybe on another phone. A guest hasn't. */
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

/** What the reader has chosen in a poll. */
export function useSelectedVotesHandler(pollingID: string) {
  const userID = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  const { data } = useFindAllUserVotesByUserIDAndPollingIDQuery({
    variables: { pollingID, userID: userID ?? '' },
    skip: !userID,
  })
  const records = userID ? data?.FindAllUserVotesByUserIDAndPollingID : undefined
  return records?.find(record => record.pollingID === pollingID)?.votes ?? []
}
