import { useEffect, useEffectEvent, useState } from 'react'
import { AccountRefusal } from '../login/accountService'

type LinkStatus = 'checking' | 'success' | 'expired' | 'failed'

/** Asks once whether a mail's link still counts. Another link needs another `key` on the component. */
export function useLinkCheck(check: () => Promise<unknown>, onValid?: () => void) {
  const [status, setStatus] = useState<LinkStatus>('checking')
  const ask = useEffectEvent(check)
  const settle = useEffectEvent((outcome: LinkStatus) => {
    setStatus(outcome)
    if (outcome === 'success') onValid?.()
  })

  useEffect(() => {
    if (status !== 'checking') return
    let isWanted = true
    ask()
      .then(
        (): LinkStatus => 'success',
        (failure): LinkStatus => (failure instanceof AccountRefusal ? 'expired' : 'failed'),
      )
      .then(outcome => isWanted && settle(outcome))
    return () => {
      isWanted = false
    }
  }, [status])

  return { status, retry: () => setStatus('checking') }
}
