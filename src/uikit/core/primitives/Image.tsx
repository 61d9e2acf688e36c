import { memo, type ReactNode } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { CachedImage, type CachedImageProps } from '@/platform/images'
import { colors, type PaletteName } from '../theme/colors'
import type { Theme } from '../theme/createTheme'
import { useTheme } from '../theme/ThemeProvider'
import { composeStyle } from './composeStyle'

export interface ImageProps extends Omit<CachedImageProps, 'style'> {
  /** A URL, also in the form "url(…)". A colour such as "#FFFFFF" fills the box. Any other text is ignored. */
  background?: string | null
  /** `width` and `height` are only used if both are numbers. Otherwise the box gets `aspectRatio`. */
  width?: number | string
  height?: number | string
  aspectRatio?: number
  blur?: number
  /** A colour such as "#FFFFFF", or "auto" for the theme's text colour. */
  tintColor?: string
  rounded?: boolean
  backgroundColor?: PaletteName
  defaultBackground?: string
  objectFit?: 'contain' | 'cover' | 'fill'
  /** If true, the box doesn't clip its content. */
  isWebview?: boolean
  qaTag?: string
  onLoadSuccess?: CachedImageProps['onLoad']
  onLoadError?: CachedImageProps['onError']
  style?: StyleProp<ImageStyle | ViewStyle>
  children?: ReactNode
}

/** A picture in a box, with `children` over it. With both `blur` and `children` only the children are rendered. */
export const Image = memo(function Image(props: ImageProps) {
  const {
    background,
    width,
    height,
    aspectRatio,
    blur,
    tintColor,
    rounded,
    backgroundColor,
    defaultBackground,
    objectFit,
    isWebview,
    qaTag,
    onLoadSuccess,
    onLoadError,
    style,
    children,
    ...others
  } = props
  const theme = useTheme()
  const address = background?.includes('url(')
    ? background.replace('url(', '').replace(')', '')
    : background
  const blurred = Boolean(blur && background)
  if (blurred && children) return children

  const sized = typeof width === 'number' && typeof height === 'number' && width && height
  const fill = defaultBackground ?? (background?.startsWith('#') ? background : undefined)
  return (
    <CachedImage
      uri={address?.includes('http') ? address : undefined}
      tintColor={tintColor === 'auto' ? colors[theme.common.component.text] : tintColor}
      accessibilityLabel={qaTag}
      onLoad={onLoadSuccess}
      onError={onLoadError}
      {...others}
      contentFit={objectFit}
      blurRadius={blurred ? blur : undefined}
      style={composeStyle(
        [
          sized && ['width', width],
          sized && ['height', height],
          !isWebview && ['overflow', 'hidden'],
          fill && ['backgroundColor', fillColor(fill, theme)],
          rounded && ['borderRadius', 6],
          backgroundColor && ['backgroundColor', colors[backgroundColor]],
        ],
        sized ? style : [style, { aspectRatio }],
      )}
    >
      {children}
    </CachedImage>
  )
})

function fillColor(fill: string, theme: Theme) {
  if (fill.startsWith('#')) return fill
  return colors[fill as PaletteName] ?? colors[theme.scheme.backgroundPrimary]
}
