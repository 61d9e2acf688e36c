import type { ReactNode, Ref } from 'react'
import type { Animated } from 'react-native'

export interface PagerHandle {
  /**
   * Call this when the reader has dragged a list inside a page, which also moves the pager if the list is at its end.
   * Android doesn't make the pager stop at a page after that.
   */
  snap(): void
}

export interface PagerProps<Page> {
  ref?: Ref<PagerHandle>
  pages: readonly Page[]
  keyExtractor: (page: Page) => string
  /** Only called for the pages around the visible one. `size` is a page's length in the direction of scrolling. */
  renderPage: (page: Page, index: number, size: number) => ReactNode
  /** The current page. When it changes, the pager scrolls there. */
  index: number
  /** Called when the reader has scrolled to another page. */
  onIndexChange: (index: number) => void
  horizontal?: boolean
  /** Follows the scroll position, in points. Updated by the native driver. */
  offset?: Animated.Value
  testID?: string
}
