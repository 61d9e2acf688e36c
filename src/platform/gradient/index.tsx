import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import type { ColorValue } from 'react-native'
import { pointsOfAngle } from './direction'
import type { GradientProps } from './types'

export * from './types'

export function Gradient({ colors, locations, angle = 180, start, end, ...rest }: GradientProps) {
  const [box, setBox] = useState({ width: 1, height: 1 })
  const points = start && end ? { start, end } : pointsOfAngle(angle, box)
  return (
    <LinearGradient
      {...rest}
      {...points}
      colors={colors as [ColorValue, ColorValue]}
      locations={locations as [number, number] | undefined}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0 && layout.height > 0) {
          setBox({ width: layout.width, height: layout.height })
        }
      }}
    />
  )
}
