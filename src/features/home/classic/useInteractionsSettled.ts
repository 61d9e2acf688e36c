import { useEffect, useState } from 'react'
import { afterInteractions } from '@/shell/afterInteractions'

/** False until the animations that run during the mount have ended. */
export function useInteractionsSettled() {
  const [isSettled, setIsSettled] = useState(false)
  useEffect(() => afterInteractions(() => setIsSettled(true)), [])
  return isSettled
}
