import { type CSSProperties, use, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { drawnIcons } from './drawnIcons.generated'
import { MayLoadPictures } from './MayLoadPictures'
import { pictureAddress } from './pictureAddress'
import type { CachedImageProps } from './types'
import { useReload } from './useReload'

export * from './types'
export { MayLoadPictures }

export function CachedImage(props: CachedImageProps) {
  const { uri, source, style, contentFit = 'cover', tintColor, blurRadius = 0 } = props
  // A bundled picture is an address here, never a number.
  const given = uri ?? (typeof source === 'object' ? source.uri : undefined)
  const remote = use(MayLoadPictures) && given ? pictureAddress(given) : undefined
  const address = drawnIcons[given?.split('/').at(-1) ?? ''] ?? remote
  const { attempt, fail } = useReload(address)
  const startLoading = useEffectEvent(() => props.onLoadStart?.())

  useEffect(() => {
    if (address) startLoading()
  }, [address])

  const picture: CSSProperties = {
    position: 'absolute',
    // A blurred picture frays at its edges, which therefore lie outside the frame.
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
          // Asked for in the mask's way, so that one request serves both.
          crossOrigin={tintColor ? 'anonymous' : undefined}
          decoding="async"
          draggable={false}
          // A tinted picture only shows through its mask.
          hidden={Boolean(tintColor)}
          style={tintColor ? undefined : picture}
          onLoad={event => {
            const { naturalWidth: width, naturalHeight: height } = event.currentTarget
            // The picture shows itself: there are too many of them to draw each frame twice, or to fade
            // them in, for which a browser paints a whole list again and again.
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

/** A browser keeps its pictures by its own rules. */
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
