import { useState } from 'react'
import { describeFailure } from './accountService'
import { useTell } from './useTell'

/** Runs one request of a form at a time, and shows its failure in a banner unless told otherwise. */
export function useAccountRequest(onFailure?: (failure: unknown) => void) {
  const tell = useTell()
  const [isSending, setIsSending] = useState(false)
  const send = async (request: () => Promise<unknown>) => {
    if (isSending) return
    setIsSending(true)
    await request().catch(onFailure ?? (failure => tell.failure(describeFailure(failure))))
    setIsSending(false)
  }
  return { send, isSending }
}
