import type { TextStyle } from 'react-native'

export interface TextField {
  /**
   * Props for a view with buttons that must not take the focus from the text field. In a browser the field would lose
   * the focus before `onPress` is called. On a phone it never does, so there the props are empty.
   */
  keepFocus: { onMouseDown?: (event: { preventDefault(): void }) => void }
  /** Makes a browser's text field look as on a phone: it grows with its text, and has no outline. Empty on a phone. */
  nativeField: TextStyle
}
