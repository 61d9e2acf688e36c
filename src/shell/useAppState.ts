import { useEffect, useEffectEvent, useState } from 'react'
import { appState } from '@/platform/appState'

interface Callbacks {
  /** Called when the app returns to the foreground. */
  onAppActive?: () => void
  /** The window has lost or regained the focus, for example because of a system dialog. iOS has no event for it. */
  onAppBlur?: () => void
  onAppFocus?: () => void
}

/** Returns the current state of the app, and calls the callbacks when it changes. */
export function useAppState({ onAppActive, onAppBlur, onAppFocus }: Callbacks = {}) {
  const [current, setCurrent] = useState(appState.current)
  const active = useEffectEvent(() => onAppActive?.())
  const blur = useEffectEvent(() => onAppBlur?.())
  const focus = useEffectEvent(() => onAppFocus?.())
  useEffect(() => {
    let previous = appState.current()
    return appState.onChange(next => {
      if (previous !== 'active' && next === 'active') active()
      previous = next
      setCurrent(next)
    })
  }, [])
  useEffect(() => appState.onBlur(() => blur()), [])
  useEffect(() => appState.onFocus(() => focus()), [])
  return current
}
