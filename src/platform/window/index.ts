import { Dimensions, useWindowDimensions } from 'react-native'
import type { WindowSize } from './types'

export * from './types'

export function getWindowSize(): WindowSize {
  const { width, height } = Dimensions.get('window')
  return { width, height }
}

export function useWindowSize(): WindowSize {
  const { width, height } = useWindowDimensions()
  return { width, height }
}

export function onWindowSizeChange(listener: (size: WindowSize) => void) {
  const subscription = Dimensions.addEventListener('change', ({ window }) =>
    listener({ width: window.width, height: window.height }),
  )
  return () => subscription.remove()
}
