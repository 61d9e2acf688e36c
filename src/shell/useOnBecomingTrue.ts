import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls `action` whenever `flag` changes from false to true, but not if it is true at first. */
export function useOnBecomingTrue(flag: boolean, action: () => void) {
  const before = useRef(flag)
  const act = useEffectEvent(action)
  useEffect(() => {
    if (flag && !before.current) act()
    before.current = flag
  }, [flag])
}
