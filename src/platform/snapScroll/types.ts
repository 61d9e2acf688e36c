import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface SnapScrollHandle {
  scrollTo(offset: number, options?: { animated?: boolean }): void
}

export interface SnapScrollProps {
  ref?: Ref<SnapScrollHandle>
  /** Where the scroll may come to rest, in points from its start, rising. */
  snapOffsets: number[]
  /** A swipe has settled at `offset`. */
  onRest?: (offset: number) => void
  onScroll?: (offset: number) => void
  scrollEnabled?: boolean
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

/** A horizontal scroll that comes to rest at given offsets only. */
