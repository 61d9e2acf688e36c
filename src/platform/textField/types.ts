import type { TextStyle } from 'react-native'

export interface TextField {
  /**
   * Props of a box whose buttons leave the text field focused. In a browser the field would lose
   * the focus before a press counts; a phone leaves it where it is.
   */
  keepFocus: { onMouseDown?: (event: { preventDefault(): void }) => void }
  /** Lets a field grow with its text and look only as its own style says, as on a phone. */
  nativeField: TextStyle
}
