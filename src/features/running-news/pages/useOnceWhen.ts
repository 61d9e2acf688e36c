import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls `action` only once in the component's lifetime, as soon as `condition` is true. */
export function useOnceWhen(condition: boolean, action: () => void) {
  const isDone = useRef(false)
  const callAction = useEffectEvent(action)
  useEffect(() => {
    if (!condition || isDone.current) return
    isDone.current = true
    callAction()
  }, [condition])
}
