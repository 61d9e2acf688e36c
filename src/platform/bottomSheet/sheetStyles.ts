import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export const SLIDE_DURATION = 250

/** The backdrop's own, which it has from the first rest on and loses as the panel leaves. */
export const fullOpacity = (backdropStyle: StyleProp<ViewStyle>) =>
  Number(StyleSheet.flatten(backdropStyle)?.opacity ?? 1)

export const sheetStyles = StyleSheet.create({
  handle: { alignSelf: 'center', height: 4, width: 80, borderRadius: 2, marginBottom: 12 },
  content: { flexGrow: 1 },
  moving: { pointerEvents: 'none' },
})
