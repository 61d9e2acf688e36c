import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts whenever a flag that was false has become true, so not for one that begins true. */
export function useOnTurningTrue(flag: boolean, action: () => void) {
  const before = useRef(flag)
  const act = useEffectEvent(action)
  useEffect(() => {
    if (flag && !before.current) act()
    before.current = flag
  }, [flag])
}
