import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface Props {
  focused: boolean
  visible: boolean
  onPress: () => void
}

/** Dims the screen behind the search bar while the reader types. */
export function CustomBackdrop({ focused, visible, onPress }: Props) {
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withTiming(focused ? 1 : 0, { duration: 250 }))
  }, [opacity, focused])
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  if (!visible) return null
  return (
    <Pressable style={StyleSheet.absoluteFill} accessibilityLabel="Tutup" onPress={onPress}>
      <Animated.View style={[styles.shade, style]} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' } })
