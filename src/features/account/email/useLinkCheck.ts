import { useEffect, useEffectEvent, useState } from 'react'
import { AccountRefusal } from '../login/accountService'

type LinkStatus = 'checking' | 'success' | 'expired' | 'failed'

/** Checks on mount whether the link of a mail is still valid. For another link the component needs another `key`. */
export function useLinkCheck(check: () => Promise<unknown>, onValid?: () => void) {
  const [status, setStatus] = useState<LinkStatus>('checking')
  const runCheck = useEffectEvent(check)
  const settle = useEffectEvent((outcome: LinkStatus) => {
    setStatus(outcome)
    if (outcome === 'success') onValid?.()
  })

  useEffect(() => {
    if (status !== 'checking') return
    let isCurrent = true
    runCheck()
      .then(
        (): LinkStatus => 'success',
        (failure): LinkStatus => (failure instanceof AccountRefusal ? 'expired' : 'failed'),
      )
      .then(outcome => isCurrent && settle(outcome))
    return () => {
      isCurrent = false
    }
  }, [status])

  return { status, retry: () => setStatus('checking') }
}
