import { useEffect, useState } from 'react'

/** In milliseconds. A request that takes longer may never end, so the writer can continue without its response. */
export const SLOW_REQUEST_TIME = 8000

/** Whether `isBusy` has lasted longer than `SLOW_REQUEST_TIME`. Then a dialog that waits for a request can be closed. */
export function useIsSlow(isBusy: boolean) {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    if (!isBusy) return
    const timer = setTimeout(() => setIsSlow(true), SLOW_REQUEST_TIME)
    return () => {
      clearTimeout(timer)
      setIsSlow(false)
    }
  }, [isBusy])
  return isSlow
}
