import { useRef, useState } from 'react'
import type { DataError } from '@/core/data/errors'
import { lookUpOutcome } from '@/core/data/lookUpOutcome'
import { AccountServiceRejection } from './accountService'

const isRejection = (failure: unknown) =>
  failure instanceof AccountServiceRejection || Boolean((failure as DataError).graphQLErrors)

/**
 * Sends requests that the server accepts only once, for example to use a link. If a response is lost, the server may
 * have handled the request, and would reject every retry. So after a lost response each failure first checks `wasDone`,
 * and counts as a success if that resolves to true.
 */
export function useSendOnce() {
  const isLost = useRef(false)
  const [isSending, setIsSending] = useState(false)

  const send = async (request: () => Promise<unknown>, wasDone: () => Promise<unknown>) => {
    try {
      await request()
    } catch (failure) {
      if (!isRejection(failure)) isLost.current = true
      if (!isLost.current || !(await lookUpOutcome(wasDone))) throw failure
    }
  }
  const sendOnce = (...request: Parameters<typeof send>) => {
    setIsSending(true)
    return send(...request).finally(() => setIsSending(false))
  }
  return { sendOnce, isSending }
}
