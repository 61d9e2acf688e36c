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
  const askAgain = (withReader: boolean) =>
    Promise.resolve(withReader && reader.refetch())
      .then(() => answer.refetch())
      // What fails here shows in the result of the query.
      .catch(() => {})
  const askForAddress = useEffectEvent(askAgain)
  useEffect(() => {
    if (video && !video.url) askForAddress(currentUser === null)
  }, [video, currentUser])
  // Asking for the reader renews a session that has run out, and the address with it.
  return { video, loading: answer.loading, error: answer.error, renew: () => askAgain(true) }
}
