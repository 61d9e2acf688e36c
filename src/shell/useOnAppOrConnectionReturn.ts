import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useAppState } from './useAppState'
import { useOnTurningTrue } from './useOnTurningTrue'

/** Calls `onReturn` when the app returns to the foreground or the connection is back, to retry what has failed. */
export function useOnAppOrConnectionReturn(onReturn: () => void) {
  useOnTurningTrue(useIsConnected(), onReturn)
  useAppState({ onAppActive: onReturn })
}
