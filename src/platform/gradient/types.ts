import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface GradientPoint {
  x: number
  y: number
}

export interface GradientProps {
  colors: string[]
  /** Where each colour stands, 0 to 1. Evenly spread when absent. */
  locations?: number[]
  /** The direction in CSS degrees: 0 runs upwards, 90 to the right, 180 (the default) downwards. */
  angle?: number
  /** The direction as points within the box, 0 to 1 on both axes. Beats `angle`. */
  start?: GradientPoint
  end?: GradientPoint
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}
