import { useEffect, useEffectEvent } from 'react'
import { network } from '.'

/** Calls back when a lost connection has returned while something that has failed waits for it. */
export function useReconnection(isWaiting: boolean, onReturn: () => void) {
  const tell = useEffectEvent(onReturn)
  useEffect(() => {
    if (!isWaiting) return
    let isLost = false
    const follow = (isConnected?: boolean) => {
      if (!isConnected) isLost = true
      else if (isLost) tell()
    }
    network.isConnected().then(follow, () => {})
    return network.onChange(follow)
  }, [isWaiting])
}
