import { useFlashListContext } from '@shopify/flash-list'
import type { View } from 'react-native'

/** From the top of the window: clear of the header, with a line of the text before. */
const RESTING_PLACE = 140

/** For a view in a list's row: brings its top back when it has left the upper end of the screen. */
export function useScrollBack() {
  const context = useFlashListContext()
  return (view: View | null | undefined) => {
    const list = context?.getRef()
    if (!list) return
    const offset = list.getAbsoluteLastScrollOffset()
    view?.measureInWindow((_x, y) => {
      if (y >= RESTING_PLACE) return
      list.scrollToOffset({ offset: offset + y - RESTING_PLACE, animated: false })
    })
  }
}
