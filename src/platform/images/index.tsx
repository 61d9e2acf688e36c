import { Image } from 'expo-image'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { MayLoadPictures } from './MayLoadPictures'
import { packagedIcons } from './packagedIcons.generated'
import { pictureAddress } from './pictureAddress'
import type { CachedImageProps } from './types'
import { useReloadOnReconnect } from './useReloadOnReconnect'

export * from './types'
export { MayLoadPictures }

export function CachedImage(props: CachedImageProps) {
  const { uri, source, style, contentFit = 'cover', tintColor, children } = props
  const address = uri ?? (typeof source === 'object' ? source.uri : undefined)
  const packaged =
    typeof source === 'number' ? source : packagedIcons[address?.split('/').at(-1) ?? '']
  const remote = use(MayLoadPictures) && address ? pictureAddress(address) : undefined
  const { attempt, fail } = useReloadOnReconnect(address)
  const isFramed = Boolean(children || props.blurRadius)
  const picture = (
    <Image
      key={attempt}
      source={packaged ?? remote}
      // When `recyclingKey` changes, `Image` clears the old picture at once, so a recycled row never shows the picture of
      // another record. Packaged icons share one key. Otherwise a tab's icon would flicker whenever it changes.
      recyclingKey={packaged ? 'packaged' : address}
      // Without the memory cache, other icons would flicker when they change, for example the icon of a like.
      cachePolicy={isSmall(props) ? 'memory-disk' : 'disk'}
      style={isFramed ? StyleSheet.absoluteFill : (style as object)}
      contentFit={contentFit}
      tintColor={tintColor}
      transition={getFadeDuration(props)}
      accessibilityLabel={props.accessibilityLabel}
      testID={isFramed ? undefined : props.testID}
      onLoadStart={props.onLoadStart}
      onLoad={event => props.onLoad?.({ width: event.source.width, height: event.source.height })}
      onError={event => {
        fail()
        props.onError?.(new Error(event.error))
      }}
      onLoadEnd={props.onLoadEnd}
    />
  )
  if (!isFramed) return picture
  return (
    <View style={[styles.frame, style as object]} testID={props.testID}>
      {props.blurRadius ? (
        <View renderToHardwareTextureAndroid style={styles.blurred}>
          {picture}
        </View>
      ) : (
        picture
      )}
      {children}
    </View>
  )
}

const SMALL = 80

function isSmall({ tintColor, style }: CachedImageProps) {
  const width = StyleSheet.flatten(style)?.width
  return !!tintColor || (typeof width === 'number' && width <= SMALL)
}

/** Small pictures don't fade in, because a list shows dozens of them in a second. */
const getFadeDuration = (props: CachedImageProps) =>
  props.fadeDuration ?? (isSmall(props) ? 0 : 150)

/** Clears the caches in memory and on disk. Always resolves. */
export async function clearImageCaches() {
  // Errors are ignored, because nothing depends on the result.
  await Promise.allSettled([Image.clearDiskCache(), Image.clearMemoryCache()])
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // `renderToHardwareTextureAndroid` renders this view into a texture of a few pixels, and `scale` enlarges the texture,
  // which blurs the picture. With the `blurRadius` of `expo-image`, the app crashes on many phones when several pictures
  // are blurred at once, and GIFs aren't blurred at all.
  blurred: {
    position: 'absolute',
    left: '49.25%',
    top: '49.25%',
    width: '1.5%',
    height: '1.5%',
    // Otherwise a thumbnail can get a texture of a single pixel, which doesn't fill the frame.
    minWidth: 2,
    minHeight: 2,
    // More than is needed to fill the frame, because the view's edges are rounded to whole pixels.
    transform: [{ scale: 100 }],
  },
})
