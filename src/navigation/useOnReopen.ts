import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Calls `action` when another link opens the page that is already open, for example the push notification of a new
 * update.
 */
export function useOnReopen(action: () => void) {
  const { params } = useRoute()
  const lastParams = useRef(params)
  const runAction = useEffectEvent(action)
  useEffect(() => {
    if (lastParams.current === params) return
    lastParams.current = params
    runAction()
  }, [params])
}
