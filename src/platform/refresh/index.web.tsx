import { cloneElement, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { listenToPull } from './listenToPull'
import type { RefreshControlProps } from './types'

export * from './types'

const triggerDistance = 56

/**
 * `ScrollView` clones its `refreshControl`. It adds the style of the `ScrollView`, and the scrolling element as the
 * child.
 */
interface OwnerProps {
  style?: StyleProp<ViewStyle>
}

export function RefreshControl(props: RefreshControlProps & OwnerProps) {
  const { refreshing, progressViewOffset = 0, enabled = true, color, style, children } = props
  const [pull, setPull] = useState(0)
  const frame = useRef<View>(null)
  const release = useEffectEvent((distance: number) => {
    setPull(0)
    if (distance >= triggerDistance && !refreshing) props.onRefresh?.()
  })

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement | null
    if (!enabled || !element) return
    return listenToPull(element, { onPull: setPull, onRelease: distance => release(distance) })
  }, [enabled])

  const { outer, inner } = splitStyle(StyleSheet.flatten(style) ?? {})
  const height = refreshing ? triggerDistance : Math.min(pull, triggerDistance * 1.5)
  return (
    <View ref={frame} style={[outer, styles.frame]} testID={props.testID}>
      {children &&
        cloneElement(children as ReactElement<OwnerProps>, { style: [inner, styles.list] })}
      {height > 0 && (
        <View
          pointerEvents="none"
          accessibilityRole="progressbar"
          accessibilityLabel="Memuat ulang"
          style={[styles.spinner, { top: progressViewOffset + height - 48 }]}
        >
          <ActivityIndicator animating={refreshing || pull >= triggerDistance} color={color} />
        </View>
      )}
    </View>
  )
}

const innerNames = /^(padding|overflow|flexDirection|transform|WebkitOverflow|scroll|touchAction)/

/** Margins, size and position belong to the frame. The styles that affect the content stay on the list. */
function splitStyle(style: ViewStyle) {
  const entries = Object.entries(style)
  return {
    outer: Object.fromEntries(entries.filter(([name]) => !innerNames.test(name))) as ViewStyle,
    inner: Object.fromEntries(entries.filter(([name]) => innerNames.test(name))) as ViewStyle,
  }
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  list: { flex: 1, overscrollBehavior: 'contain' } as ViewStyle,
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
})
