import { useEffect, useRef, useState } from 'react'

/**
 * Tells when a toggle has taken effect. The caller reports the flag that it draws with, and starts
 * watching just before it toggles, so that the flag's first arrival stays silent.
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
      // The caller reports while it draws, when nothing else may change yet.
      queueMicrotask(() => status.onFinishFollow(isFollowing))
    },
  }))
  return setters
}
