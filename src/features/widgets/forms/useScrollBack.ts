import { useFlashListContext } from '@shopify/flash-list'
import type { View } from 'react-native'

/**
 * Where the view's top is after scrolling, in points from the top of the window. It leaves room for the header and one
 * line of the text above the view.
 */
const TOP_OFFSET = 140

/**
 * Returns a function that scrolls the list to the top of a view inside one of its rows, if that is above the visible
 * part.
 */
export function useScrollBack() {
  const context = useFlashListContext()
  return (view: View | null | undefined) => {
    const list = context?.getRef()
    if (!list) return
    const offset = list.getAbsoluteLastScrollOffset()
    view?.measureInWindow((_x, y) => {
      if (y >= TOP_OFFSET) return
      list.scrollToOffset({ offset: offset + y - TOP_OFFSET, animated: false })
    })
  }
}
