import { useEffect, useState } from 'react'

/** An answer that takes longer than this may never come, and nobody should have to wait for it. */
export const PATIENCE = 8000

/** Whether something has been going on for so long that the writer may turn to something else. */
export function useIsSlow(isBusy: boolean) {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    if (!isBusy) return
    const timer = setTimeout(() => setIsSlow(true), PATIENCE)
    return () => {
      clearTimeout(timer)
      setIsSlow(false)
    }
  }, [isBusy])
  return isSlow
}
