import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'
import { BlurView, colors, useTheme } from '@/uikit2'

interface Props {
  /** From `useAutoHideBottomView`, which hides the bar while the reader scrolls down. */
  animatedStyle?: StyleProp<AnimatedStyle<ViewStyle>>
  children?: ReactNode
}

/** A bar that floats above the bottom of a page. */
export function StickyBottomView({ animatedStyle, children }: Props) {
  const { type } = useTheme()
  const marginBottom = useBottomMargin()
  const edge = useDarkEdge()
  const bar = (
    <BlurView
      blurType={device.systemName === 'android' ? 'solid' : type}
      style={[styles.bar, edge, { marginBottom }]}
    >
      {children}
    </BlurView>
  )
  if (animatedStyle) {
    return <Animated.View style={[styles.place, animatedStyle]}>{bar}</Animated.View>
  }
  return <View style={[styles.place, styles.raised]}>{bar}</View>
}

/** Shadows are invisible on a dark page, so there a floating bar gets a border instead. */
export function useDarkEdge(): ViewStyle | undefined {
  const { type, scheme } = useTheme()
  return type === 'dark' ? { boxShadow: `0 0 0 1px ${colors[scheme.separator]}` } : undefined
}

/** On every version of Android the app reaches behind the system's navigation buttons, so the margin includes them. */
function useBottomMargin() {
  const { bottom } = useSafeAreaInsets()
  if (device.systemName === 'ios') return bottom
  if (device.apiLevel < 35) return bottom + 20
  return bottom > 30 ? bottom + 8 : bottom
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0, paddingHorizontal: 20 },
  raised: { elevation: 100 },
  bar: {
    borderRadius: 40,
    boxShadow:
      '0 7px 8px -4px rgba(0, 0, 0, 0.20), 0 5px 22px 4px rgba(0, 0, 0, 0.12), 0 12px 17px 2px rgba(0, 0, 0, 0.14)',
  },
})
