import { View } from 'react-native'
import type { BlurProps } from './types'

export * from './types'

export function Blur({ type = 'light', amount = 10, fallbackColor, ...rest }: BlurProps) {
  const reducesTransparency = window.matchMedia('(prefers-reduced-transparency: reduce)').matches
  const tint = type === 'dark' ? 'rgba(0, 0, 0, 0.3)' : 'rgba(255, 255, 255, 0.3)'
  const background =
    reducesTransparency && fallbackColor
      ? { backgroundColor: fallbackColor }
      : { backgroundColor: tint, backdropFilter: `blur(${amount}px)` }
  return <View {...rest} style={[background as object, rest.style]} />
}
