import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface SnapScrollHandle {
  scrollTo(offset: number, options?: { animated?: boolean }): void
}

/** `SnapScroll` is a horizontal scroll view that stops only at the `snapOffsets`. */
export interface SnapScrollProps {
  ref?: Ref<SnapScrollHandle>
  /** The positions where scrolling can stop, in points from the start, in ascending order. */
  snapOffsets: number[]
  /** Called when a swipe has stopped at `offset`. */
  onScrollEnd?: (offset: number) => void
  onScroll?: (offset: number) => void
  scrollEnabled?: boolean
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}
