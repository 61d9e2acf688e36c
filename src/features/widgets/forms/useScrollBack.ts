import { useFlashListContext } from '@shopify/flash-list'
import { useRef } from 'react'
import type { View } from 'react-native'

/** From the top of the window: clear of the header, with a line of the text before. */
const RESTING_PLACE = 140

/** Gives a ref for a view in a list's row, and a way to bring its top back once it has left the screen. */
export function useScrollBack() {
  const view = useRef<View>(null)
  const context = useFlashListContext()
  const scrollBack = () => {
    const list = context?.getRef()
    if (!list) return
    const offset = list.getAbsoluteLastScrollOffset()
    view.current?.measureInWindow((_x, y) => {
      if (y >= RESTING_PLACE) return
      list.scrollToOffset({ offset: offset + y - RESTING_PLACE, animated: false })
    })
  }
  return [view, scrollBack] as const
}
