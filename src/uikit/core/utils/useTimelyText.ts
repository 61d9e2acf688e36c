import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

/**
 * A text that tells how long ago something was. A phone keeps the app for hours, and "5 menit lalu" has
 * to be true on the return as well.
 */
export const useTimelyText = (write: () => string) => useSyncExternalStore(appState.onChange, write)
