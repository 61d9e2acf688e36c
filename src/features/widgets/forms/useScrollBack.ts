import { useFlashListContext } from '@shopify/flash-list'
import type { View } from 'react-native'

/** In points from the top of the window: below the header and a line of the text before. */
const TOP_OFFSET = 140

/** For a view inside a list's row: scrolls back to the top of the view if that is above the visible part. */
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
