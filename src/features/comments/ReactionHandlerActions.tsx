import type { ReactNode } from 'react'
import type { DataError } from '@/core/data/errors'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { type LikeTarget, useReactionHandler } from './useReactionHandler'

interface Props extends LikeTarget {
  children: (
    likeFlag: boolean,
    likeCount: number,
    like: () => void,
    unlike: () => void,
    isLoading: boolean,
    errorInstance?: DataError,
  ) => ReactNode
}

/** The logic behind a like button: its state, and the action of a tap. */
export function ReactionHandlerActions(props: Props) {
  // Refetches the current user, because the reader may have agreed to the terms on another device.
  useFindCurrentUserQuery({ fetchPolicy: 'cache-and-network' })
  return <LikeHandler {...props} key={`${props.objectType}:${props.objectID}`} />
}

function LikeHandler({ children, ...target }: Props) {
  const { liked, count, toggleLike, loading, error } = useReactionHandler(target)
  return children(
    liked,
    count,
    () => toggleLike(false),
    () => toggleLike(true),
    loading,
    error,
  )
}
