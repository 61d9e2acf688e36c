import { BlurView } from 'expo-blur'
import { Platform, View } from 'react-native'
import type { BlurProps } from './types'

export * from './types'

export function Blur({ type = 'light', amount = 10, fallbackColor, ...rest }: BlurProps) {
  // Android gets a plain background: there the library would need a ref to the blurred views, and lists would scroll
  // slowly.
  if (Platform.OS === 'android') {
    return <View {...rest} style={[{ backgroundColor: fallbackColor }, rest.style]} />
  }
  return <BlurView {...rest} tint={type} intensity={Math.min(100, amount * 5)} />
}
