import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'
import type { Orientation } from './types'

export * from './types'

export const orientation: Orientation = {
  lockToPortrait: () => lockAsync(OrientationLock.PORTRAIT_UP),
  unlock: unlockAsync,
}
