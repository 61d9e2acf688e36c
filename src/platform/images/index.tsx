import { Image } from 'expo-image'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { MayLoadPictures } from './MayLoadPictures'
import { packagedIcons } from './packagedIcons.generated'
import { pictureAddress } from './pictureAddress'
import type { CachedImageProps } from './types'
import { useReload } from './useReload'

export * from './types'
export { MayLoadPictures }

export function CachedImage(props: CachedImageProps) {
  const { uri, source, style, contentFit = 'cover', tintColor, children } = props
  const address = uri ?? (typeof source === 'object' ? source.uri : undefined)
  const packaged =
    typeof source === 'number' ? source : packagedIcons[address?.split('/').at(-1) ?? '']
  const remote = use(MayLoadPictures) && address ? pictureAddress(address) : undefined
  const { attempt, fail } = useReload(address)
  const picture = (
    <Image
      key={attempt}
      source={packaged ?? remote}
      // A recycled row must not show the last picture until its own has come.
      recyclingKey={address}
      style={children ? StyleSheet.absoluteFill : (style as object)}
      contentFit={contentFit}
      tintColor={tintColor}
      blurRadius={props.blurRadius}
      transition={fadeOf(props)}
      accessibilityLabel={props.accessibilityLabel}
      testID={children ? undefined : props.testID}
      onLoadStart={props.onLoadStart}
      onLoad={event => props.onLoad?.({ width: event.source.width, height: event.source.height })}
      onError={event => {
        fail()
        props.onError?.(new Error(event.error))
      }}
      onLoadEnd={props.onLoadEnd}
    />
  )
  if (!children) return picture
  return (
    <View style={[styles.frame, style as object]} testID={props.testID}>
      {picture}
      {children}
    </View>
  )
}

const SMALL = 80

/** Icons, avatars and thumbnails just appear: a list brings dozens of them in a second. */
function fadeOf({ fadeDuration, tintColor, style }: CachedImageProps) {
  if (fadeDuration !== undefined) return fadeDuration
  const width = StyleSheet.flatten(style)?.width
  return tintColor || (typeof width === 'number' && width <= SMALL) ? 0 : 150
}

/** Empties the caches in memory and on disk. Settles also when there was nothing to clear. */
export async function clearImageCaches() {
  // Nothing that the app does next depends on it, so a failure is no reason to stop.
  await Promise.allSettled([Image.clearDiskCache(), Image.clearMemoryCache()])
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
