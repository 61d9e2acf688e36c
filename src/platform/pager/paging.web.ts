import type { ViewStyle } from 'react-native'

/** Lets a mouse drag the pages up and down too, see `panByMouse`. */
export const uprightProps = { dataSet: { uprightPager: '' } }

/** A fling would otherwise pass several pages, and a drag select their texts. */
export const pageStyle = {
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  userSelect: 'none',
} as ViewStyle
