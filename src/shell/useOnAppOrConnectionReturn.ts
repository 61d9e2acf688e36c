import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useAppState } from './useAppState'
import { useOnBecomingTrue } from './useOnBecomingTrue'

/** Calls `onReturn` when the app returns to the foreground or the connection is back, to retry what has failed. */
export function useOnAppOrConnectionReturn(onReturn: () => void) {
  useOnBecomingTrue(useIsConnected(), onReturn)
  useAppState({ onAppActive: onReturn })
}
