import {
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics'
import { callFirebase } from '../firebase'
import type { Crashlytics } from './types'

export * from './types'

export const crashlytics: Crashlytics = {
  setUserId: id => callFirebase(() => setUserId(getCrashlytics(), id)),
  setAttributes: attributes => callFirebase(() => setAttributes(getCrashlytics(), attributes)),
  recordError: error => callFirebase(() => recordError(getCrashlytics(), error)),
  log: message => callFirebase(() => log(getCrashlytics(), message)),
}
