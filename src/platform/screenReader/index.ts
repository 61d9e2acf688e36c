import { AccessibilityInfo, type View } from 'react-native'

/** Lets the screen reader read a view and continue from there. The view must be visible. */
export function moveScreenReaderTo(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
