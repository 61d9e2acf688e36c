import type { WatchQueryFetchPolicy } from '@apollo/client'
import { useEffect, useEffectEvent } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindVideoByIDQuery } from '../operations/FindVideoByIDQuery'

/**
 * A video's record. Its URL may be empty in the first response, and is then fetched again, after the reader's record.
 */
export function useVideo(id: string, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const query = useFindVideoByIDQuery({
    variables: { id },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  })
  const video = query.data?.FindVideoByID ?? undefined
  const currentUser = reader.data?.FindCurrentUser
  const refetchURL = (withReader: boolean) =>
    Promise.resolve(withReader && reader.refetch())
      .then(() => query.refetch())
      .then(({ data }) => data?.FindVideoByID?.url ?? undefined)
      // The query's result has the error.
      .catch(() => undefined)
  const fetchMissingURL = useEffectEvent(refetchURL)
  useEffect(() => {
    if (video && !video.url) fetchMissingURL(currentUser === null)
  }, [video, currentUser])
  return {
    video,
    loading: query.loading,
    error: query.error,
    /** The error of a second failure is in the query's result again. */
    retry: () => void query.refetch().catch(() => {}),
    /**
     * Resolves to a new URL when the current one has expired. It refetches the reader's record first, because that
     * refreshes the session, on which the URL depends.
     */
    refreshURL: () => refetchURL(true),
  }
}
