import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface BlurProps {
  /** Default "light". */
  type?: 'light' | 'dark'
  /** Default 10. */
  amount?: number
  /** Fills the box where nothing can be blurred or the reader asked for less transparency. */
  fallbackColor?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}
