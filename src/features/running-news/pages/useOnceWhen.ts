import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts a single time in a component's life, as soon as the condition holds. */
export function useOnceWhen(condition: boolean, action: () => void) {
  const isDone = useRef(false)
  const act = useEffectEvent(action)
  useEffect(() => {
    if (!condition || isDone.current) return
    isDone.current = true
    act()
  }, [condition])
}
