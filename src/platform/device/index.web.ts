import Constants from 'expo-constants'
import type { Device } from './types'

export * from './types'

const appVersion = Constants.expoConfig?.version ?? '1.0.0'

export const device: Device = {
  systemName: 'android',
  systemVersion: '14',
  apiLevel: 34,
  appVersion,
  readableVersion: `${appVersion}.1`,
  applicationName: Constants.expoConfig?.name ?? 'Lorvanta',
  brand: 'browser',
  model: 'browser',
  modelId: '',
  uniqueId() {
    const known = localStorage.getItem('device-id')
    if (known) return known
    const bytes = crypto.getRandomValues(new Uint8Array(16))
    const id = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
    localStorage.setItem('device-id', id)
    return id
  },
  isEmulator: async () => false,
  carrier: async () => 'NO SIM',
  userAgent: async () => navigator.userAgent,
}
