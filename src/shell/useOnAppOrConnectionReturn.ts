import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useAppState } from './useAppState'

/** Calls when the app is in front again and when the connection is back: time for another try. */
export function useOnAppOrConnectionReturn(onReturn: () => void) {
  const isConnected = useIsConnected()
  const wasConnected = useRef(isConnected)
  const reconnect = useEffectEvent(onReturn)
  useEffect(() => {
    if (isConnected && !wasConnected.current) reconnect()
    wasConnected.current = isConnected
  }, [isConnected])
  useAppState({ onAppActive: onReturn })
}
