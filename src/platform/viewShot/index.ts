import { captureRef } from 'react-native-view-shot'
import type { ViewShot } from './types'

export * from './types'

export const viewShot: ViewShot = {
  capture: (view, quality) => captureRef(view, { format: 'png', quality, result: 'tmpfile' }),
}
