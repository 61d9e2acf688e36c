import { useRef, useState } from 'react'
import type { DataError } from '@/core/data/errors'
import { lookUpOutcome } from '@/core/data/lookUpOutcome'
import { AccountRefusal } from './accountService'

const isRefusal = (failure: unknown) =>
  failure instanceof AccountRefusal || Boolean((failure as DataError).graphQLErrors)

/**
 * Sends what the server does only once, such as spending a link. After a try without an answer it may
 * have been done, and would be refused for ever: from then on each failure first asks `wasDone`.
 */
export function useLostAnswer() {
  const isLost = useRef(false)
  const [isSending, setIsSending] = useState(false)

  const send = async (write: () => Promise<unknown>, wasDone: () => Promise<unknown>) => {
    try {
      await write()
    } catch (failure) {
      if (!isRefusal(failure)) isLost.current = true
      if (!isLost.current || !(await lookUpOutcome(wasDone))) throw failure
    }
  }
  const sendOnce = (...write: Parameters<typeof send>) => {
    setIsSending(true)
    return send(...write).finally(() => setIsSending(false))
  }
  return { sendOnce, isSending }
}
