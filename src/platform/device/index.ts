import NetInfo from '@react-native-community/netinfo'
import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as ExpoDevice from 'expo-device'
import { Platform } from 'react-native'
import { openStore } from '../keyValues/openStore'
import type { Device } from './types'

export * from './types'

const appVersion = Application.nativeApplicationVersion ?? '1.0.0'

export const device: Device = {
  systemName: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: ExpoDevice.osVersion ?? '',
  apiLevel: ExpoDevice.platformApiLevel ?? 0,
  appVersion,
  readableVersion: `${appVersion}.${Application.nativeBuildVersion ?? '0'}`,
  applicationName: Application.applicationName ?? 'Lorvanta',
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  modelId: ExpoDevice.modelId ?? '',
  uniqueId: () => (Platform.OS === 'android' ? Application.getAndroidId() : ownId()),
  isEmulator: async () => !ExpoDevice.isDevice,
  async carrier() {
    const state = await NetInfo.fetch('cellular')
    const carrier = state.type === 'cellular' ? state.details.carrier : null
    return carrier || 'NO SIM'
  },
  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
}

/**
 * On iOS the system's identifier is only available asynchronously, but callers need it at once. So the app creates
 * its own.
 */
function ownId() {
  const store = openStore('device')
  const known = store.getString('id')
  if (known) return known
  const id = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('')
  store.set('id', id)
  return id
}
