import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface GradientPoint {
  x: number
  y: number
}

export interface GradientProps {
  colors: string[]
  /** The position of each colour, from 0 to 1. Evenly distributed by default. */
  locations?: number[]
  /** The direction in CSS degrees: 0 is upwards, 90 to the right, 180 (the default) downwards. */
  angle?: number
  /** The start and end points within the box, from 0 to 1 on both axes. They override `angle`. */
  start?: GradientPoint
  end?: GradientPoint
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}
