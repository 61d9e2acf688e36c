import { type ReactNode, useRef, useState } from 'react'
import { UserTermsAndConditionsAgreementStatus } from '@/core/data/enums'
import type { DataError } from '@/core/data/errors'
import type { LikeObjectType } from '@/core/data/schemaTypes'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useIsCurrentUserLikeObjectIDAndObjectTypeQuery } from '@/features/home-classic/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import { randomUUID } from '@/platform/randomUUID'
import { useCreateLikeMutation } from './operations/CreateLikeMutation'
import { useUnlikeMutation } from './operations/UnlikeMutation'
import { writeLike } from './writeLike'

interface Props {
  objectID: string
  objectType: LikeObjectType
  /** The object's count as the caller knows it. */
  likeCount?: number | null
  /** For lists that have asked for the flags of all their rows beforehand. */
  skipIsCurrentUserLike?: boolean
  children: (
    likeFlag: boolean,
    likeCount: number,
    like: () => void,
    unlike: () => void,
    isLoading: boolean,
    errorInstance?: DataError,
  ) => ReactNode
}

/** The logic behind a like button: what it shows, and what a tap does. */
export function ReactionHandlerActions({ skipIsCurrentUserLike, ...props }: Props) {
  const { objectID, objectType } = props
  const user = useFindCurrentUserQuery({ fetchPolicy: 'cache-and-network' })
  const currentUser = user.data?.FindCurrentUser
  const flag = useIsCurrentUserLikeObjectIDAndObjectTypeQuery({
    variables: { objectID, objectType },
    fetchPolicy: skipIsCurrentUserLike ? 'cache-only' : 'cache-first',
    skip: !currentUser,
  })
  return (
    <LikeHandler
      {...props}
      key={`${objectType}:${objectID}`}
      currentUser={currentUser}
      likeFlag={flag.data?.IsCurrentUserLikeObjectIDAndObjectType}
      isLoading={flag.loading}
      errorInstance={flag.error}
    />
  )
}

interface HandlerProps extends Omit<Props, 'skipIsCurrentUserLike'> {
  currentUser?: CurrentUser | null
  likeFlag?: boolean | null
  isLoading: boolean
  errorInstance?: DataError
}

function LikeHandler({
  objectID,
  objectType,
  likeCount,
  likeFlag,
  currentUser,
  isLoading,
  errorInstance,
  children,
}: HandlerProps) {
  const [held, setHeld] = useHeldLike(likeFlag, likeCount)
  const [createLike, created] = useCreateLikeMutation()
  const [removeLike, removed] = useUnlikeMutation()
  const isSending = created.loading || removed.loading
  /** Where a tap that fails leads back to. */
  const accepted = useRef(held)
  const latest = useRef(held)

  const show = (like: typeof held) => {
    setHeld(like)
    requestAnimationFrame(() => writeLike(created.client.cache, { objectID, objectType }, like))
  }

  const toggle = (wasLiked: boolean) => {
    if (isLoading) return
    const { AGREED } = UserTermsAndConditionsAgreementStatus
    const hasAgreed = currentUser?.userTermsAndConditionsAgreement?.status === AGREED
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
      onError: ({ message }: DataError) => {
        const isDoneBefore = message.includes('data exist')
        if (latest.current === next && !isDoneBefore) show(accepted.current)
      },
    }
    const Like = { __typename: 'Like' as const, id: randomUUID() }
    if (wasLiked) removeLike({ ...request, optimisticResponse: { Unlike: Like } })
    else createLike({ ...request, optimisticResponse: { CreateLike: Like } })
  }

  return children(
    held.flag,
    held.count,
    () => toggle(false),
    () => toggle(true),
    isLoading || isSending,
    errorInstance ?? created.error ?? removed.error,
  )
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
