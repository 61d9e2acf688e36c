import type { ViewStyle } from 'react-native'

/** Marks the vertical pager for `panByMouse`, so that a mouse can drag its pages. */
export const verticalPagerProps = { dataSet: { verticalPager: '' } }

/** Without these a fling would skip pages, and dragging would select text. */
export const pageStyle = {
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  userSelect: 'none',
} as ViewStyle
