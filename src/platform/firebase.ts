import { getApps } from '@react-native-firebase/app'

/** A build without a Firebase configuration file has no Firebase app. */
const hasFirebase = () => getApps().length > 0

/** Calls a Firebase service and ignores its errors, because the app couldn't handle them. */
export function callFirebase(call: () => unknown) {
  if (!hasFirebase()) return
  Promise.resolve()
    .then(call)
    .catch(() => {})
}
