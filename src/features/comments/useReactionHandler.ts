import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isReaderCached } from '@/core/data/client/readerCache'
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
  /** The object's like count in the caller's data. */
  likeCount?: number | null
  /** Reads the like flag only from the cache, for lists that have fetched the flags of all their rows. */
  skipIsCurrentUserLike?: boolean
}

/**
 * The state of a like button. A tap is shown at once, and undone if the server rejects it. The calling component needs
 * the object as its `key`, because the state isn't reset for another object.
 */
export function useReactionHandler(target: LikeTarget) {
  const { objectID, objectType, likeCount } = target
  const user = useFindCurrentUserQuery()
  const currentUser = user.data?.FindCurrentUser
  const flag = useIsCurrentUserLikeObjectIDAndObjectTypeQuery({
    variables: { objectID, objectType },
    fetchPolicy: target.skipIsCurrentUserLike ? 'cache-only' : 'cache-first',
    skip: !currentUser,
  })
  // After a logout `flag` is skipped, but its `data` is still that of the previous reader.
  const isLiked = currentUser ? flag.data?.IsCurrentUserLikeObjectIDAndObjectType : undefined
  const [shown, setShown] = useShownLike(isLiked, likeCount)
  const [createLike, createResult] = useCreateLikeMutation()
  const [removeLike, removeResult] = useUnlikeMutation()
  const isSending = createResult.loading || removeResult.loading
  const isLoadingFlag = flag.loading || (user.loading && !user.data)
  const isTapPending = useRef(false)
  /** The last state that the server has accepted. It is restored if a mutation fails. */
  const accepted = useRef(shown)
  const latest = useRef(shown)

  const showLike = (like: typeof shown) => {
    setShown(like)
    requestAnimationFrame(() => {
      // If nobody is signed in, no flag is cached: it would hide the earlier like of the user who logs in next.
      const flag = isReaderCached(createResult) ? like.flag : undefined
      writeLike(createResult.client.cache, { objectID, objectType }, { ...like, flag })
    })
  }

  const toggleLike = (wasLiked = shown.flag) => {
    if (isLoadingFlag) {
      isTapPending.current = true
      return
    }
    const hasAgreed = currentUser?.userTermsAndConditionsAgreement?.status === 'AGREED'
    const isAllowed = Boolean(currentUser) && (wasLiked || hasAgreed)
    const next = isAllowed
      ? { flag: !wasLiked, count: Math.max(shown.count + (wasLiked ? -1 : 1), 0) }
      : shown
    if (!isSending) accepted.current = shown
    latest.current = next
    const request = {
      variables: { like: { objectID, objectType } },
      context: { debounceKey: `${objectID}-like` },
      // Called for the optimistic result and again for the server's response, with the same values.
      update: () => showLike(next),
      onCompleted: () => {
        accepted.current = next
      },
      onError: (error: DataError) => {
        const wasAlreadyDone = wasLiked ? isNotFound(error) : error.message.includes('data exist')
        // Not the objects: after two quick taps `latest` is that of the second, but only the first sends a mutation.
        const isLatest = latest.current.flag === next.flag
        if (isLatest && !wasAlreadyDone) showLike(accepted.current)
      },
    }
    const Like = { __typename: 'Like' as const, id: randomUUID() }
    if (wasLiked) removeLike({ ...request, optimisticResponse: { Unlike: Like } })
    else createLike({ ...request, optimisticResponse: { CreateLike: Like } })
  }

  // The reader has tapped while the like flag was loading. The button showed no like then, so the tap means a like.
  const sendPendingTap = useEffectEvent(() => {
    const isPending = isTapPending.current
    isTapPending.current = false
    if (isPending && !shown.flag) toggleLike(false)
  })
  useEffect(() => {
    if (!isLoadingFlag) sendPendingTap()
  }, [isLoadingFlag])

  return {
    liked: shown.flag,
    count: shown.count,
    toggleLike,
    loading: isLoadingFlag || isSending,
    error: flag.error ?? createResult.error ?? removeResult.error,
  }
}

/**
 * The like flag and count that the button shows. A tap changes them at once. The tap's mutation then writes the same
 * values to the cache, which changes nothing. Other values in the cache replace those that are shown.
 */
function useShownLike(likeFlag?: boolean | null, likeCount?: number | null) {
  const [shown, setShown] = useState({ flag: likeFlag ?? false, count: likeCount ?? 0 })
  const [lastProps, setLastProps] = useState({ likeFlag, likeCount })
  if (lastProps.likeFlag !== likeFlag || lastProps.likeCount !== likeCount) {
    setLastProps({ likeFlag, likeCount })
    const isKnownFlag = likeFlag === lastProps.likeFlag || likeFlag === shown.flag
    const isKnownCount = likeCount === lastProps.likeCount || likeCount === shown.count
    if (!isKnownFlag || !isKnownCount) setShown({ flag: likeFlag ?? false, count: likeCount ?? 0 })
  }
  return [shown, setShown] as const
}
