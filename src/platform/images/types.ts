import type { ReactNode } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'

export interface CachedImageProps {
  /** The picture's address; `source` does the same in the toolkit's form, and takes bundled pictures. */
  uri?: string
  source?: number | { uri?: string }
  style?: StyleProp<ImageStyle | ViewStyle>
  /** Paints every drawn point of the picture in one colour. */
  tintColor?: string
  blurRadius?: number
  /** Default "cover". */
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down'
  /** How long the picture fades in on a phone, in milliseconds. Small and tinted ones don't by themselves. */
  fadeDuration?: number
  accessibilityLabel?: string
  testID?: string
  dataSet?: Record<string, string | undefined>
  onLoadStart?: () => void
  /** With the picture's own size. */
  onLoad?: (size: { width: number; height: number }) => void
  onError?: (error: Error) => void
  /** After success and after failure alike. */
  onLoadEnd?: () => void
  /** Drawn over the picture. */
  children?: ReactNode
}
