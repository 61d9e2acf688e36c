import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Keeps a distance below its content. Content that turns out to draw nothing has none. */
export const SpaceBelow = ({ size, children }: { size: number; children: ReactNode }) => (
  <View style={{ gap: size }}>
    {children}
    <View />
  </View>
)
