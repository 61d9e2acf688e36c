import type { WatchQueryFetchPolicy } from '@apollo/client'
import type { ReactNode } from 'react'
import type { FindProfileBySlug } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindProfileBySlugQuery } from '@/core/records/FindProfileBySlugQuery'

interface Options {
  slug: string
  onCompleted?: (data: FindProfileBySlug) => void
  fetchPolicy?: WatchQueryFetchPolicy
}

/** The profile for a slug, and whether it is the reader's own. */
export function useProfileHandler({ slug, onCompleted, fetchPolicy }: Options) {
  const current = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const { data, loading, error, refetch } = useFindProfileBySlugQuery({
    variables: { slug },
    context: { persistedQuery: false },
    onCompleted,
    fetchPolicy,
  })
  const profile = data?.FindProfileBySlug
  const publisherData = profile?.__typename === 'Publisher' ? profile : null
  const userData = profile?.__typename === 'User' ? profile : null
  const currentUser = current.data?.FindCurrentUser
  return {
    publisherData,
    userData,
    loading: loading || current.loading,
    error,
    refetch: () => refetch({ slug }),
    isSelf: Boolean(currentUser && userData && currentUser.id === userData.id),
  }
}

/** Not used by the app itself. */
export function ProfileHandler({
  children,
  ...options
}: Options & { children: (profile: ReturnType<typeof useProfileHandler>) => ReactNode }) {
  return children(useProfileHandler(options))
}
