import { useEffect, useRef, useState } from 'react'

/**
 * Calls `onFinishFollow` when a tap has changed the follow status. The caller passes the status to `setFollowStatus` at
 * each render, and calls `setWatchFollowStatus(true)` on the tap. So there is no call when the status first loads.
 */
export function useObserveFollowStatus({
  onFinishFollow,
}: {
  onFinishFollow: (isFollowing: boolean) => void
}) {
  const watched = useRef({ isWatching: false, isFollowing: false, onFinishFollow })
  useEffect(() => {
    watched.current.onFinishFollow = onFinishFollow
  })
  useEffect(() => {
    const status = watched.current
    return () => {
      status.isWatching = false
    }
  }, [])
  const [setters] = useState(() => ({
    setWatchFollowStatus(isWatching: boolean) {
      watched.current.isWatching = isWatching
    },
    setFollowStatus(isFollowing: boolean) {
      const status = watched.current
      if (status.isFollowing === isFollowing) return
      status.isFollowing = isFollowing
      if (!status.isWatching) return
      status.isWatching = false
      // `setFollowStatus` is called during a render, when the state of other components can't be updated.
      queueMicrotask(() => status.onFinishFollow(isFollowing))
    },
  }))
  return setters
}
