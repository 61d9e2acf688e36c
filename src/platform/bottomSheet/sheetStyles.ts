import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export const SLIDE_DURATION = 250

/** The opacity of the backdrop while the sheet is open. It fades as the panel slides out. */
export const fullOpacity = (backdropStyle: StyleProp<ViewStyle>) =>
  Number(StyleSheet.flatten(backdropStyle)?.opacity ?? 1)

export const sheetStyles = StyleSheet.create({
  handle: { alignSelf: 'center', height: 4, width: 80, borderRadius: 2, marginBottom: 12 },
  content: { flexGrow: 1 },
  moving: { pointerEvents: 'none' },
})
