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
      .then(({ data }) => data?.FindVideoByID?.url ?? undefined)
      // What fails here shows in the result of the query.
      .catch(() => undefined)
  const askForAddress = useEffectEvent(askAgain)
  useEffect(() => {
    if (video && !video.url) askForAddress(currentUser === null)
  }, [video, currentUser])
  return {
    video,
    loading: answer.loading,
    error: answer.error,
    /** A second failure shows in the result of the query again. */
    retry: () => void answer.refetch().catch(() => {}),
    /**
     * Answers with a new address, in place of one that has run out. Asking for the reader renews the
     * session, on which the address depends.
     */
    renew: () => askAgain(true),
  }
}
