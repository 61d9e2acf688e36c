import type { FetchPolicy } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import type { LikeInput } from '@/core/data/schemaTypes'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { fetchLikes, type LikesResult, writeToQuery } from './getCurrentUserLikeObjects'

interface Props {
  likeObjects: LikeInput[]
  /** When this changes, the likes are written to the cache again, in case it has lost them. */
  latestUpdatedTime?: unknown
  fetchPolicy?: FetchPolicy
}

/** Fetches the likes of a whole list with one query, so that its like buttons find them in the cache. */
export const ObtainLikeObjectsStatistic = ({
  children,
  ...likes
}: Props & { children?: ReactNode }) => (
  <>
    <DoesCurrentUserLikeObjects {...likes} />
    {children}
  </>
)

function DoesCurrentUserLikeObjects({ likeObjects, latestUpdatedTime, fetchPolicy }: Props) {
  const client = useApolloClient()
  const userId = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  const latest = useRef<LikesResult>({ list: [], earlierUnlikes: [] })
  const ids = likeObjects.map(({ objectID }) => objectID).join(';')

  const load = useEffectEvent(async () => {
    const result = await fetchLikes(client, likeObjects, fetchPolicy)
    latest.current = { ...result, earlierUnlikes: [] }
    writeToQuery(client, result)
  })
  useEffect(() => {
    if (userId && ids) load().catch(() => {})
  }, [userId, ids])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new `latestUpdatedTime` writes the likes again
  useEffect(() => writeToQuery(client, latest.current), [latestUpdatedTime])

  return null
}
