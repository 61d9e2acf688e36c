import { useEffect, useState } from 'react'
import { network } from '../network'

/**
 * A picture that failed is loaded once more whenever the connection comes back. The number of the try
 * is a key for what draws it.
 */
export function useReload(address: string | undefined) {
  const [attempt, setAttempt] = useState(0)
  const [failed, setFailed] = useState<string>()
  const isMissing = Boolean(address) && failed === address

  useEffect(() => {
    if (!isMissing) return
    let isLost = false
    const follow = (isConnected: boolean) => {
      if (!isConnected) isLost = true
      else if (isLost) {
        setFailed(undefined)
        setAttempt(before => before + 1)
      }
    }
    network.isConnected().then(follow, () => {})
    return network.onChange(follow)
  }, [isMissing])

  return { attempt, fail: () => setFailed(address) }
}
