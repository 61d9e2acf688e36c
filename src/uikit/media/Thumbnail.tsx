import type { ReactNode } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { Image, type ImageProps } from '../core/primitives/Image'
import { colors } from '../core/theme/colors'
import { useTheme } from '../core/theme/ThemeProvider'
import { matchFacebookURL } from '../core/utils/siteMatchers'
import { ExternalMediaPlayer } from './ExternalMediaPlayer'
import { extractImagesFromExternal } from './extractImagesFromExternal'
import { type ThumbnailVariant, thumbnailVariants } from './thumbnailVariants'

export interface ThumbnailProps
  extends Pick<ImageProps, 'blur' | 'rounded' | 'onLoadSuccess' | 'onLoadError' | 'onLoadEnd'> {
  /** The URL of a picture, which isn't resized here, or of a video. */
  src?: string | null
  variant?: ThumbnailVariant
  /** The width. Without a number the thumbnail is as wide as its parent. */
  size?: number | 'default'
  /** Overrides the variant's aspect ratio, unless `size` is a number. */
  aspectRatio?: number
  /** A colour such as "#FFFFFF". */
  backgroundColor?: string
  /** Rendered on top of the picture. */
  icon?: ReactNode
  iconPosition?: keyof typeof thumbnailIconPositionNativeMap
  /** Shows a player for `src` instead of its picture. */
  enablePlayVideo?: boolean
  qaTag?: string
}

/**
 * A picture in one of the kit's shapes. `extractImagesFromExternal` returns no picture for a Facebook link, so the post
 * or video itself is embedded.
 */
export function Thumbnail(props: ThumbnailProps) {
  const { src, size, rounded, icon, iconPosition, enablePlayVideo = false } = props
  const theme = useTheme()
  const variant = thumbnailVariants[props.variant ?? 'square'] ?? thumbnailVariants.square
  const isFixed = typeof size === 'number'
  const width = isFixed ? size : '100%'
  const height = isFixed ? size * variant.heightFactor : '100%'
  const aspectRatio = isFixed ? 1 : (props.aspectRatio ?? variant.ratio)
  const isPlayer = Boolean(src) && (enablePlayVideo || Boolean(matchFacebookURL(src)))

  return (
    <NativeView
      // If this view were one accessible element, a screen reader couldn't reach the player's controls.
      accessible={!enablePlayVideo}
      accessibilityLabel={props.qaTag}
      testID={props.qaTag}
      style={[
        {
          width,
          backgroundColor: props.backgroundColor ?? colors[theme.common.component.placeholder],
        },
        rounded && styles.rounded,
      ]}
    >
      {src && isPlayer ? (
        <NativeView style={isFixed ? { width, height } : { width, aspectRatio }}>
          <ExternalMediaPlayer
            url={src}
            width={String(width)}
            height={String(height)}
            size={size}
            rounded={rounded}
            configs={playerFlags(rounded, enablePlayVideo)}
          />
          {!enablePlayVideo && <NativeView style={styles.touchShield} />}
        </NativeView>
      ) : (
        <Image
          background={extractImagesFromExternal(src)?.src ?? src}
          width={width}
          height={height}
          aspectRatio={aspectRatio}
          blur={props.blur}
          rounded={rounded}
          onLoadSuccess={props.onLoadSuccess}
          onLoadError={props.onLoadError}
          onLoadEnd={props.onLoadEnd}
        />
      )}
      {icon && (
        <NativeView
          pointerEvents="box-none"
          style={[styles.icon, thumbnailIconPositionNativeMap[iconPosition ?? 'middle']]}
        >
          {icon}
        </NativeView>
      )}
    </NativeView>
  )
}

const thumbnailIconPositionNativeMap = {
  middle: { left: 0, top: 0, right: 0, bottom: 0 },
  'top-left': { left: 0, top: 0 },
  'top-right': { top: 0, right: 0 },
  'bottom-left': { left: 0, bottom: 0 },
  'bottom-right': { right: 0, bottom: 0 },
} as const

function playerFlags(rounded: boolean | undefined, enablePlayVideo: boolean): ReadonlySet<string> {
  const flags = new Set<string>()
  if (!rounded) flags.add('STRAIGHT CORNER')
  if (!enablePlayVideo) flags.add('DISABLE PLAY VIDEO')
  return flags
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 6 },
  touchShield: { ...StyleSheet.absoluteFill, zIndex: 10 },
  icon: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
