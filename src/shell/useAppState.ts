import { useEffect, useEffectEvent, useState } from 'react'
import { appState } from '@/platform/appState'

interface Callbacks {
  /** The app is in front again. */
  onAppActive?: () => void
  /** Android only: the window lost or regained the focus, for example under a system dialog. */
  onAppBlur?: () => void
  onAppFocus?: () => void
}

/** Follows the app between front and background, and gives its current state. */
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
