import type { ViewProps } from 'react-native'

/**
 * A view whose content ends above the keyboard. Wrap a whole page in it, with the scroll view and the buttons below:
 * Android then scrolls the focused field into view. It works by padding, so a child with `position: 'absolute'` needs
 * a wrapper to move up, too.
 */
export interface KeyboardAvoidingPageProps extends Pick<ViewProps, 'children' | 'pointerEvents'> {
  /** By default it fills its parent. Its size must not depend on its content. */
  style?: ViewProps['style']
  enabled?: boolean
}
