import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts when another link leads to the page that is shown already, such as the push of a new update. */
export function useOpenedAgain(action: () => void) {
  const { params } = useRoute()
  const known = useRef(params)
  const act = useEffectEvent(action)
  useEffect(() => {
    if (known.current === params) return
    known.current = params
    act()
  }, [params])
}
