import { getApp } from '@react-native-firebase/app'
import { initializePerformance } from '@react-native-firebase/perf'
import { callFirebase } from '../firebase'
import type { Performance } from './types'

export * from './types'

export const performance: Performance = {
  setEnabled: isEnabled =>
    callFirebase(() => void initializePerformance(getApp(), { dataCollectionEnabled: isEnabled })),
}
