import type { ReactNode } from 'react'
import type { Animated } from 'react-native'

export interface PagerProps<Page> {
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
