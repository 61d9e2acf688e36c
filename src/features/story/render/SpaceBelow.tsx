import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Adds a margin below its content. There is none if the content renders nothing. */
export const SpaceBelow = ({ size, children }: { size: number; children: ReactNode }) => (
  <View style={{ gap: size }}>
    {children}
    <View />
  </View>
)
