import type { FetchPolicy } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import type { LikeInput } from '@/core/data/schemaTypes'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { askForLikes, type LikeAnswer, writeToQuery } from './getCurrentUserLikeObjects'

interface Props {
  likeObjects: LikeInput[]
  /** A change brings back entries that the cache has lost since. */
  latestUpdatedTime?: unknown
  fetchPolicy?: FetchPolicy
}

/** Has the likes of a whole list ready for the like buttons inside it. */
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
  const latest = useRef<LikeAnswer>({ list: [], isReplay: true })
  const ids = likeObjects.map(({ objectID }) => objectID).join(';')

  const ask = useEffectEvent(async () => {
    const answer = await askForLikes(client, likeObjects, fetchPolicy)
    latest.current = { ...answer, isReplay: true }
    writeToQuery(client, answer)
  })
  useEffect(() => {
    if (userId && ids) ask().catch(() => {})
  }, [userId, ids])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time alone says when
  useEffect(() => writeToQuery(client, latest.current), [latestUpdatedTime])

  return null
}
