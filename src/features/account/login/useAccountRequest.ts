import { useRef, useState } from 'react'
import { describeServiceError } from './accountService'
import { useStickyAlert } from './useStickyAlert'

/**
 * Sends the requests of a form. While one is in flight, further calls of `send` are ignored. A failure is passed to
 * `onFailure`, or else shown in a banner.
 */
export function useAccountRequest(onFailure?: (failure: unknown) => void) {
  const alert = useStickyAlert()
  const [isSending, setIsSending] = useState(false)
  // The second of two quick taps can come before the next render.
  const isBusy = useRef(false)
  const send = async (request: () => Promise<unknown>) => {
    if (isBusy.current) return
    isBusy.current = true
    setIsSending(true)
    await request().catch(onFailure ?? (failure => alert.failure(describeServiceError(failure))))
    isBusy.current = false
    setIsSending(false)
  }
  return { send, isSending }
}
