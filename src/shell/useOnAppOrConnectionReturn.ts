import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useAppState } from './useAppState'
import { useOnTurningTrue } from './useOnTurningTrue'

/** Calls when the app is in front again and when the connection is back: time for another try. */
export function useOnAppOrConnectionReturn(onReturn: () => void) {
  useOnTurningTrue(useIsConnected(), onReturn)
  useAppState({ onAppActive: onReturn })
}
