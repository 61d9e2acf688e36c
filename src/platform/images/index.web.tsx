import { type CSSProperties, use, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { drawnIcons } from './drawnIcons.generated'
import { MayLoadPictures } from './MayLoadPictures'
import { pictureAddress } from './pictureAddress'
import type { CachedImageProps } from './types'
import { useReloadOnReconnect } from './useReloadOnReconnect'

export * from './types'
export { MayLoadPictures }

export function CachedImage(props: CachedImageProps) {
  const { uri, source, style, contentFit = 'cover', tintColor, blurRadius = 0 } = props
  // In a browser `require` returns an object with the picture's URL, not a number.
  const given = uri ?? (typeof source === 'object' ? source.uri : undefined)
  const remote = use(MayLoadPictures) && given ? pictureAddress(given) : undefined
  const address = drawnIcons[given?.split('/').at(-1) ?? ''] ?? remote
  const { attempt, fail } = useReloadOnReconnect(address)
  const startLoading = useEffectEvent(() => props.onLoadStart?.())

  useEffect(() => {
    if (address) startLoading()
  }, [address])

  const picture: CSSProperties = {
    position: 'absolute',
    // A blurred picture is transparent at its edges, so they are moved outside the visible frame.
    inset: -2 * blurRadius,
    width: `calc(100% + ${4 * blurRadius}px)`,
    height: `calc(100% + ${4 * blurRadius}px)`,
    objectFit: contentFit,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
    opacity: 0,
  }

  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style) as ViewStyle]}
      accessibilityRole={props.accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
      {...{ dataSet: props.dataSet }}
    >
      {address && (
        <img
          key={`${attempt} ${address}`}
          alt=""
          src={address}
          // Browsers load a CSS mask with CORS. If this element does so, too, both need only one request.
          crossOrigin={tintColor ? 'anonymous' : undefined}
          decoding="async"
          draggable={false}
          // A tinted picture is only visible through the CSS mask.
          hidden={Boolean(tintColor)}
          style={tintColor ? undefined : picture}
          onLoad={event => {
            const { naturalWidth: width, naturalHeight: height } = event.currentTarget
            // Set directly on the element: a re-render or a fade-in for each picture would make the browser paint the
            // whole list again and again.
            event.currentTarget.style.opacity = '1'
            props.onLoad?.({ width, height })
            props.onLoadEnd?.()
          }}
          onError={() => {
            fail()
            props.onError?.(new Error(`The picture ${address} can't be shown`))
            props.onLoadEnd?.()
          }}
        />
      )}
      {address && tintColor && <div key={attempt} style={tinted(address, tintColor, contentFit)} />}
      {props.children}
    </View>
  )
}

/** The browser manages its own cache. */
export async function clearImageCaches() {}

function tinted(address: string, color: string, fit: string): CSSProperties {
  const size = { fill: '100% 100%', none: 'auto', 'scale-down': 'contain' }[fit] ?? fit
  return {
    position: 'absolute',
    inset: 0,
    backgroundColor: color,
    mask: `url(${JSON.stringify(address)}) center / ${size} no-repeat`,
  }
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
