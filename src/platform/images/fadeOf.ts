import { StyleSheet } from 'react-native'
import type { CachedImageProps } from './types'

const SMALL = 80

/** Icons, avatars and thumbnails just appear: a list brings dozens of them in a second. */
export function fadeOf({ fadeDuration, tintColor, style }: CachedImageProps) {
  if (fadeDuration !== undefined) return fadeDuration
  const width = StyleSheet.flatten(style)?.width
  return tintColor || (typeof width === 'number' && width <= SMALL) ? 0 : 150
}
