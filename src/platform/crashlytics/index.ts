import {
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics'
import { quietly } from '../firebase'
import type { Crashlytics } from './types'

export * from './types'

export const crashlytics: Crashlytics = {
  setUserId: id => quietly(() => setUserId(getCrashlytics(), id)),
  setAttributes: attributes => quietly(() => setAttributes(getCrashlytics(), attributes)),
  recordError: error => quietly(() => recordError(getCrashlytics(), error)),
  log: message => quietly(() => log(getCrashlytics(), message)),
}
