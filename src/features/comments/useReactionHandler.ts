import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isReaderCached } from '@/core/data/client/signedOut'
import { type DataError, isNotFound } from '@/core/data/errors'
import type { LikeObjectType } from '@/core/data/schemaTypes'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useIsCurrentUserLikeObjectIDAndObjectTypeQuery } from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import { randomUUID } from '@/platform/randomUUID'
import { useCreateLikeMutation } from './operations/CreateLikeMutation'
import { useUnlikeMutation } from './operations/UnlikeMutation'
import { writeLike } from './writeLike'

export interface LikeTarget {
  objectID: string
  objectType: LikeObjectType
  /** The object's count as the caller knows it. */
  likeCount?: number | null
  /** For lists that have asked for the flags of all their rows beforehand. */
  skipIsCurrentUserLike?: boolean
}

/** The like of one object: shown at once, and undone when the server refuses. Key its caller by the object. */
export function useReactionHandler(target: LikeTarget) {
  const { objectID, objectType, likeCount } = target
  const user = useFindCurrentUserQuery()
  const currentUser = user.data?.FindCurrentUser
  const flag = useIsCurrentUserLikeObjectIDAndObjectTypeQuery({
    variables: { objectID, objectType },
    fetchPolicy: target.skipIsCurrentUserLike ? 'cache-only' : 'cache-first',
    skip: !currentUser,
  })
  // A skipped query keeps the answer to the reader before.
  const isLiked = currentUser ? flag.data?.IsCurrentUserLikeObjectIDAndObjectType : undefined
  const [held, setHeld] = useHeldLike(isLiked, likeCount)
  const [createLike, created] = useCreateLikeMutation()
  const [removeLike, removed] = useUnlikeMutation()
  const isSending = created.loading || removed.loading
  const isReading = flag.loading || (user.loading && !user.data)
  const isTapWaiting = useRef(false)
  /** Where a tap that fails leads back to. */
  const accepted = useRef(held)
  const latest = useRef(held)

  const show = (like: typeof held) => {
    setHeld(like)
    requestAnimationFrame(() => {
      // Without a user there is no flag. A cached one would hide the earlier like of the user who logs in next.
      const flag = isReaderCached(created) ? like.flag : undefined
      writeLike(created.client.cache, { objectID, objectType }, { ...like, flag })
    })
  }

  const toggleLike = (wasLiked = held.flag) => {
    if (isReading) {
      isTapWaiting.current = true
      return
    }
    const hasAgreed = currentUser?.userTermsAndConditionsAgreement?.status === 'AGREED'
    const isAllowed = Boolean(currentUser) && (wasLiked || hasAgreed)
    const next = isAllowed
      ? { flag: !wasLiked, count: Math.max(held.count + (wasLiked ? -1 : 1), 0) }
      : held
    if (!isSending) accepted.current = held
    latest.current = next
    const request = {
      variables: { like: { objectID, objectType } },
      context: { debounceKey: `${objectID}-like` },
      // Runs for the optimistic result and again for the server's answer, with the same values.
      update: () => show(next),
      onCompleted: () => {
        accepted.current = next
      },
      onError: (error: DataError) => {
        const isDoneBefore = wasLiked ? isNotFound(error) : error.message.includes('data exist')
        if (latest.current === next && !isDoneBefore) show(accepted.current)
      },
    }
    const Like = { __typename: 'Like' as const, id: randomUUID() }
    if (wasLiked) removeLike({ ...request, optimisticResponse: { Unlike: Like } })
    else createLike({ ...request, optimisticResponse: { CreateLike: Like } })
  }

  // Who tapped before the button knew its state has seen it unliked.
  const carryOutTap = useEffectEvent(() => {
    const isWaiting = isTapWaiting.current
    isTapWaiting.current = false
    if (isWaiting && !held.flag) toggleLike(false)
  })
  useEffect(() => {
    if (!isReading) carryOutTap()
  }, [isReading])

  return {
    liked: held.flag,
    count: held.count,
    toggleLike,
    loading: isReading || isSending,
    error: flag.error ?? created.error ?? removed.error,
  }
}

/**
 * What the button shows: the reader's own tap at once, and later whatever changes from elsewhere.
 * The echo of the tap, which comes back through the cache, changes nothing.
 */
function useHeldLike(likeFlag?: boolean | null, likeCount?: number | null) {
  const [held, setHeld] = useState({ flag: likeFlag ?? false, count: likeCount ?? 0 })
  const [incoming, setIncoming] = useState({ likeFlag, likeCount })
  if (incoming.likeFlag !== likeFlag || incoming.likeCount !== likeCount) {
    setIncoming({ likeFlag, likeCount })
    const isKnownFlag = likeFlag === incoming.likeFlag || likeFlag === held.flag
    const isKnownCount = likeCount === incoming.likeCount || likeCount === held.count
    if (!isKnownFlag || !isKnownCount) setHeld({ flag: likeFlag ?? false, count: likeCount ?? 0 })
  }
  return [held, setHeld] as const
}
