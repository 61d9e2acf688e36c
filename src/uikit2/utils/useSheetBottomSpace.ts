import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The space below a bottom sheet's content, which keeps it above the phone's navigation bar. */
export function useSheetBottomSpace() {
  return Math.max(useSafeAreaInsets().bottom, 40)
}
