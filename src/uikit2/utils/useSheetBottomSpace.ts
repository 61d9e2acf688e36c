import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The room that a sheet's content leaves below itself, clear of the phone's own bar. */
export function useSheetBottomSpace() {
  return Math.max(useSafeAreaInsets().bottom, 40)
}
