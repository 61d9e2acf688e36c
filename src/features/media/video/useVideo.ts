import type { WatchQueryFetchPolicy } from '@apollo/client'
import { useEffect, useEffectEvent } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindVideoByIDQuery } from '../operations/FindVideoByIDQuery'

/**
 * A video's record. If its URL is empty, the record is fetched again. If nobody seems to be signed in, the reader's
 * record is refetched first, because the URL depends on the session.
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
      // `query.error` has the error.
      .catch(() => undefined)
  const fetchMissingURL = useEffectEvent(refetchURL)
  useEffect(() => {
    if (video && !video.url) fetchMissingURL(currentUser === null)
  }, [video, currentUser])
  return {
    video,
    loading: query.loading,
    error: query.error,
    /** If the retry fails, too, `error` is set again. */
    retry: () => void query.refetch().catch(() => {}),
    /**
     * Resolves to a new URL when the current one has expired. It refetches the reader's record first, because that
     * refreshes the session, on which the URL depends.
     */
    refreshURL: () => refetchURL(true),
  }
}
