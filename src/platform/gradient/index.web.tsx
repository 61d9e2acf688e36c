import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { angleOfPoints, evenLocations } from './direction'
import type { GradientProps } from './types'

export * from './types'

export function Gradient({ colors, angle = 180, start, end, style, ...rest }: GradientProps) {
  const [box, setBox] = useState({ width: 1, height: 1 })
  const locations = rest.locations ?? evenLocations(colors.length)
  // Only a gradient between two points depends on the size of the box.
  const isBetweenPoints = Boolean(start && end)
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0 && layout.height > 0) {
      setBox({ width: layout.width, height: layout.height })
    }
  }
  const line = start && end ? angleOfPoints(start, end, locations, box) : { angle, locations }
  const stops = colors.map((color, index) => `${color} ${line.locations[index] * 100}%`)
  const backgroundImage = `linear-gradient(${line.angle}deg, ${stops.join(', ')})`
  return (
    <View
      testID={rest.testID}
      style={[style, { backgroundImage } as object]}
      onLayout={isBetweenPoints ? measure : undefined}
    >
      {rest.children}
    </View>
  )
}
