import { useEffect, useRef, useState } from 'react'

/**
 * Calls `onFinishFollow` once a toggle has taken effect. The caller passes the flag that it renders on each render, and
 * starts watching just before it toggles. So there is no call when the flag first loads.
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
      // The caller passes the flag during render, when state of other components can't be updated.
      queueMicrotask(() => status.onFinishFollow(isFollowing))
    },
  }))
  return setters
}
