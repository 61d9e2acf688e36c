import { BlurView } from 'expo-blur'
import { Platform, View } from 'react-native'
import type { BlurProps } from './types'

export * from './types'

export function Blur({ type = 'light', amount = 10, fallbackColor, ...rest }: BlurProps) {
  // On Android the library needs a ref to the views that it blurs, and the blurring makes lists scroll slowly.
  if (Platform.OS === 'android') {
    return <View {...rest} style={[{ backgroundColor: fallbackColor }, rest.style]} />
  }
  return <BlurView {...rest} tint={type} intensity={Math.min(100, amount * 5)} />
}
