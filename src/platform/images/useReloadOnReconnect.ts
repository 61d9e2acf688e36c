import { useState } from 'react'
import { useReconnection } from '../network/useReconnection'

/** After an error the picture is loaded again when the connection is back. Use `attempt` as the `key` of the image. */
export function useReloadOnReconnect(address: string | undefined) {
  const [attempt, setAttempt] = useState(0)
  const [failed, setFailed] = useState<string>()
  useReconnection(Boolean(address) && failed === address, () => {
    setFailed(undefined)
    setAttempt(before => before + 1)
  })
  return { attempt, fail: () => setFailed(address) }
}
