import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { type ColorValue, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { pointsOfAngle } from './direction'
import type { GradientProps } from './types'

export * from './types'

export function Gradient({ colors, locations, angle = 180, start, end, ...rest }: GradientProps) {
  const [box, setBox] = useState({ width: 1, height: 1 })
  // Only a diagonal gradient depends on the size of the box.
  const isDiagonal = !(start && end) && angle % 90 !== 0
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0 && layout.height > 0) {
      setBox({ width: layout.width, height: layout.height })
    }
  }
  const gradientProps = {
    ...(start && end ? { start, end } : pointsOfAngle(angle, box)),
    colors: colors as [ColorValue, ColorValue],
    locations: locations as [number, number] | undefined,
    onLayout: isDiagonal ? measure : undefined,
  }
  if (StyleSheet.flatten(rest.style)?.pointerEvents !== 'box-none') {
    return <LinearGradient {...rest} {...gradientProps} />
  }
  // On Android the gradient is a native view behind the children, which would catch the touches that `box-none` lets
  // through.
  return (
    <View testID={rest.testID} style={rest.style}>
      <LinearGradient {...gradientProps} style={styles.ground} />
      {rest.children}
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
