import { useEffect, useEffectEvent } from 'react'
import { appState } from '../appState'

/**
 * Calls `scroll` when the reader returns to the app. A swipe from the bottom of the screen first moves the page, and then
 * leaves the app. Android doesn't move the page back.
 */
export function useReturnToPage(scroll: () => void) {
  const scrollBack = useEffectEvent(scroll)
  // `onChange` isn't called if the reader only opens the list of recent apps and returns.
  useEffect(() => appState.onFocus(() => scrollBack()), [])
}
