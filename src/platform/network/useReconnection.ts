import { useEffect, useEffectEvent } from 'react'
import { network } from '.'

/** While `isWaiting`, calls `onReturn` when the connection is back after a loss. */
export function useReconnection(isWaiting: boolean, onReturn: () => void) {
  const notify = useEffectEvent(onReturn)
  useEffect(() => {
    if (!isWaiting) return
    let isLost = false
    const follow = (isConnected?: boolean) => {
      const hasReturned = isLost && isConnected
      isLost = !isConnected
      if (hasReturned) notify()
    }
    network.isConnected().then(follow, () => {})
    return network.onChange(follow)
  }, [isWaiting])
}
