import { useState } from 'react'
import { useReconnection } from '../network/useReconnection'

/**
 * A picture that failed is loaded once more whenever the connection comes back. The number of the try
 * is a key for what draws it.
 */
export function useReload(address: string | undefined) {
  const [attempt, setAttempt] = useState(0)
  const [failed, setFailed] = useState<string>()
  useReconnection(Boolean(address) && failed === address, () => {
    setFailed(undefined)
    setAttempt(before => before + 1)
  })
  return { attempt, fail: () => setFailed(address) }
}
