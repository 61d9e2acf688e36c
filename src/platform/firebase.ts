import { getApps } from '@react-native-firebase/app'

/** A build without a Firebase configuration file has none of its services. */
const hasFirebase = () => getApps().length > 0

/** What the services answer is nothing that the app could act on. */
export function quietly(call: () => unknown) {
  if (!hasFirebase()) return
  Promise.resolve()
    .then(call)
    .catch(() => {})
}
