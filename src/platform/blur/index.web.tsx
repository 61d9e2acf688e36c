import { View } from 'react-native'
import type { BlurProps } from './types'

export * from './types'

export function Blur({ type = 'light', amount = 10, fallbackColor, ...rest }: BlurProps) {
  const plain = window.matchMedia('(prefers-reduced-transparency: reduce)').matches
  const veil = type === 'dark' ? 'rgba(0, 0, 0, 0.3)' : 'rgba(255, 255, 255, 0.3)'
  const look =
    plain && fallbackColor
      ? { backgroundColor: fallbackColor }
      : { backgroundColor: veil, backdropFilter: `blur(${amount}px)` }
  return <View {...rest} style={[look as object, rest.style]} />
}
