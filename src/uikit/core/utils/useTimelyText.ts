import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

/**
 * A text that tells how long ago something was. A phone keeps the app for hours, and "5 menit lalu" has
 * to be true on the return as well.
 */
export function useTimelyText(write: () => string) {
  // The compiler would keep the first text for as long as the date is the same.
  'use no memo'
  // React asks for this several times in each drawing, for which a text is too dear.
  useSyncExternalStore(appState.onChange, currentMinute)
  return write()
}

const currentMinute = () => Math.floor(Date.now() / 60_000)
