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
  /** A picture, already in its size, or a link to a video. */
  src?: string | null
  variant?: ThumbnailVariant
  /** A width. Any other value fills the container's. */
  size?: number | 'default'
  /** Width to height, in place of the variant's, where the width isn't fixed. */
  aspectRatio?: number
  /** A colour value. */
  backgroundColor?: string
  /** Lies over the picture. */
  icon?: ReactNode
  iconPosition?: keyof typeof thumbnailIconPositionNativeMap
  /** Plays `src` in place of drawing its picture. */
  enablePlayVideo?: boolean
  qaTag?: string
}

/** A picture in one of the kit's shapes. A post on Facebook has no picture and shows itself. */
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
      // The controls of a player have to stay within reach.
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
