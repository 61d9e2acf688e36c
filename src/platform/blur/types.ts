import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface BlurProps {
  /** Default "light". */
  type?: 'light' | 'dark'
  /** Default 10. */
  amount?: number
  /** The background on Android, which gets no blur, and in a browser if the reader has reduced transparency. */
  fallbackColor?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}
