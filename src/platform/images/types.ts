import type { ReactNode } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'

export interface CachedImageProps {
  /** The picture's URL. `source` also accepts bundled pictures. */
  uri?: string
  source?: number | { uri?: string }
  style?: StyleProp<ImageStyle | ViewStyle>
  /** Replaces the colour of all pixels that aren't transparent. */
  tintColor?: string
  blurRadius?: number
  /** Default "cover". */
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down'
  /** How long the picture fades in on a phone, in milliseconds. By default 150, or 0 if it is small or tinted. */
  fadeDuration?: number
  accessibilityLabel?: string
  testID?: string
  dataSet?: Record<string, string | undefined>
  onLoadStart?: () => void
  /** Called with the original size of the picture. */
  onLoad?: (size: { width: number; height: number }) => void
  onError?: (error: Error) => void
  /** Called after success and after an error. */
  onLoadEnd?: () => void
  /** Rendered on top of the picture. */
  children?: ReactNode
}
