import type { ReactNode } from 'react'
import type { Animated } from 'react-native'

export interface PagerProps<Page> {
  pages: readonly Page[]
  keyOf: (page: Page) => string
  /** Only the pages around the one in sight are drawn. `size` is a page's length along the scroll. */
  renderPage: (page: Page, index: number, size: number) => ReactNode
  /** The page to rest on. The pager turns to another one by itself. */
  index: number
  /** The reader has brought the pager to rest on another page. */
  onIndexChange: (index: number) => void
  horizontal?: boolean
  /** Follows the scroll on the native side. */
  offset?: Animated.Value
  testID?: string
}

/** Fills its parent with one page at a time, and rests on whole pages only. */
