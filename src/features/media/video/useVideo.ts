import type { WatchQueryFetchPolicy } from '@apollo/client'
import { useEffect, useEffectEvent } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindVideoByIDQuery } from '../operations/FindVideoByIDQuery'

/** The address of a video can come back empty at first. It is asked for again, after the reader. */
export function useVideo(id: string, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const answer = useFindVideoByIDQuery({
    variables: { id },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  })
  const video = answer.data?.FindVideoByID ?? undefined
  const currentUser = reader.data?.FindCurrentUser
  const askAgain = () =>
    Promise.resolve(currentUser === null && reader.refetch())
      .then(() => answer.refetch())
      // What fails here shows in the result of the query.
      .catch(() => {})
  const askForAddress = useEffectEvent(askAgain)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another reader may get the address
  useEffect(() => {
    if (video && !video.url) askForAddress()
  }, [video, currentUser])
  return { video, loading: answer.loading, error: answer.error, askAgain }
}
