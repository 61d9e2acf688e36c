import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Calls `action` when another link opens the page that is already open, for example the push notification of a new
 * update.
 */
export function useOnReopen(action: () => void) {
  const { params } = useRoute()
  const known = useRef(params)
  const act = useEffectEvent(action)
  useEffect(() => {
    if (known.current === params) return
    known.current = params
    act()
  }, [params])
}
