import type { ViewProps } from 'react-native'

/**
 * A view whose content ends above the keyboard. Put it around a whole page, the scroll view and the
 * buttons below it: Android then scrolls the focused field into sight by itself. The room is made by
 * padding, so a child that is placed absolutely needs a view of its own around it to rise too.
 */
export interface KeyboardRoomProps extends Pick<ViewProps, 'children' | 'pointerEvents'> {
  /** It fills its parent by default. Its size mustn't depend on its content. */
  style?: ViewProps['style']
  enabled?: boolean
}
