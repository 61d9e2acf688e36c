import { useEffect, useEffectEvent, useState } from 'react'
import { AccountServiceRejection } from '../login/accountService'

type LinkStatus = 'checking' | 'success' | 'expired' | 'failed'

/**
 * The status of a link from a mail. `check` sends the link's token to the server. It is called on mount and after
 * `retry`, so the component needs a new `key` for another link.
 */
export function useLinkCheck(check: () => Promise<unknown>, onValid?: () => void) {
  const [status, setStatus] = useState<LinkStatus>('checking')
  const runCheck = useEffectEvent(check)
  const handleOutcome = useEffectEvent((outcome: LinkStatus) => {
    setStatus(outcome)
    if (outcome === 'success') onValid?.()
  })

  useEffect(() => {
    if (status !== 'checking') return
    let isCurrent = true
    runCheck()
      .then(
        (): LinkStatus => 'success',
        (failure): LinkStatus =>
          failure instanceof AccountServiceRejection ? 'expired' : 'failed',
      )
      .then(outcome => isCurrent && handleOutcome(outcome))
    return () => {
      isCurrent = false
    }
  }, [status])

  return { status, retry: () => setStatus('checking') }
}
