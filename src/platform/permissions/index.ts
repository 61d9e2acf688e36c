import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location'
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
// biome-ignore lint/correctness/useReactNativePlatformComponents: only used if the system is Android
import { type Permission, PermissionsAndroid, Platform } from 'react-native'
import type { PermissionName, PermissionStatus, Permissions } from './types'

export * from './types'

export const permissions: Permissions = {
  async check(name) {
    if (name === 'location') return readPermission(await getForegroundPermissionsAsync())
    if (name === 'tracking') return readPermission(await getTrackingPermissionsAsync())
    const permission = androidPermission(name)
    if (!permission) return 'granted'
    return (await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'
  },
  async request(name, reason) {
    if (name === 'location') return readPermission(await requestForegroundPermissionsAsync())
    if (name === 'tracking') return readPermission(await requestTrackingPermissionsAsync())
    const permission = androidPermission(name)
    if (!permission) return 'granted'
    const result = await PermissionsAndroid.request(permission, reason)
    return result === 'never_ask_again' ? 'blocked' : result
  },
}

const readPermission = (state: { granted: boolean; canAskAgain: boolean }): PermissionStatus => {
  if (state.granted) return 'granted'
  return state.canAskAgain ? 'denied' : 'blocked'
}

/** Undefined on iOS, which requests permissions by itself, and on Android versions that don't need the permission. */
function androidPermission(name: PermissionName): Permission | undefined {
  if (Platform.OS !== 'android') return undefined
  const { CAMERA, POST_NOTIFICATIONS, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS
  if (name === 'camera') return CAMERA
  if (name === 'notifications') return Platform.Version >= 33 ? POST_NOTIFICATIONS : undefined
  return Platform.Version <= 28 ? WRITE_EXTERNAL_STORAGE : undefined
}
