import { useEffect, useEffectEvent } from 'react'
import { network } from '.'

/** Calls `onReturn` each time the connection is back after a loss, as long as `isWaiting`. */
export function useReconnection(isWaiting: boolean, onReturn: () => void) {
  const notify = useEffectEvent(onReturn)
  useEffect(() => {
    if (!isWaiting) return
    let isLost = false
    const follow = (isConnected?: boolean) => {
      if (!isConnected) isLost = true
      else if (isLost) notify()
    }
    network.isConnected().then(follow, () => {})
    return network.onChange(follow)
  }, [isWaiting])
}
