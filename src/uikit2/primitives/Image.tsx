import type { ReactNode } from 'react'
import type { DimensionValue, ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { CachedImage, type CachedImageProps } from '@/platform/images'
import type { Theme } from './buildTheme'
import { colors, resolveColor } from './colors'
import { qaProps } from './qaProps'
import { useTheme } from './ThemeProvider'

export type Ratio = readonly [width: number, height: number]

export interface ImageProps extends Pick<CachedImageProps, 'onLoadEnd' | 'fadeDuration'> {
  /** The picture's address, also in the form "url(...)". */
  background?: string
  width?: DimensionValue
  height?: DimensionValue
  aspectRatio?: Ratio
  objectFit?: 'contain' | 'cover' | 'fill'
  blur?: number
  rounded?: boolean
  /** A colour value, or "auto" for the colour of texts. */
  tintColor?: string
  /** A palette name or a colour beginning with "#". */
  backgroundColor?: string
  defaultBackground?: string
  qaTag?: string
  onLoadSuccess?: () => void
  onLoadError?: () => void
  style?: StyleProp<ImageStyle | ViewStyle>
  children?: ReactNode
}

/** A picture in a box that keeps its size and colour while the picture loads or if it fails. */
export function Image({
  background,
  width,
  height,
  aspectRatio,
  objectFit,
  blur,
  rounded,
  tintColor,
  backgroundColor,
  defaultBackground,
  qaTag,
  onLoadSuccess,
  onLoadError,
  style,
  children,
  ...others
}: ImageProps) {
  const theme = useTheme()
  // With `blur`, the children replace the picture instead of being rendered on top of it.
  if (blur && background && children) return children

  const box: ViewStyle = { backgroundColor: boxColor(backgroundColor ?? defaultBackground, theme) }
  if (width !== undefined) box.width = width
  if (height !== undefined) box.height = height
  if (rounded) box.borderRadius = 6
  const ratio = hasOwnSize(width, height, children)
    ? undefined
    : { aspectRatio: aspectRatio ? aspectRatio[0] / aspectRatio[1] : 1 }

  return (
    <CachedImage
      {...qaProps(qaTag)}
      {...others}
      uri={loadableAddress(background)}
      contentFit={objectFit}
      blurRadius={blur || undefined}
      tintColor={tintColor === 'auto' ? colors[theme.common.component.text] : tintColor}
      onLoad={onLoadSuccess && (() => onLoadSuccess())}
      onError={onLoadError && (() => onLoadError())}
      style={[box, style, ratio]}
    >
      {children}
    </CachedImage>
  )
}

Image.displayName = 'Image'

function hasOwnSize(width: unknown, height: unknown, children: ReactNode) {
  if (typeof width === 'number' && typeof height === 'number') return true
  return width === '100%' && height === 'auto' && Boolean(children)
}

function loadableAddress(background: string | undefined) {
  const address = background?.includes('url(')
    ? background.replace('url(', '').replace(')', '')
    : background
  return address?.includes('http') ? address : undefined
}

function boxColor(color: string | undefined, theme: Theme) {
  if (color?.startsWith('#')) return color
  return resolveColor(color) ?? colors[theme.scheme.backgroundPrimary]
}
