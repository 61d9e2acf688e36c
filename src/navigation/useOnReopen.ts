import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Calls `action` when a link, for example a push notification, opens a page that is already open. The page can then
 * refetch its content.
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
