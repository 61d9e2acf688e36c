import { recordCall, resultOr } from '../browserTest'
import type { Facebook } from './types'

export * from './types'

export const facebook: Facebook = {
  start: (appId, clientToken) => recordCall('facebook', 'start', appId, clientToken),
  async login(permissions) {
    recordCall('facebook', 'login', permissions)
    return resultOr('facebook.login', 'facebook-token')
  },
  logout: () => recordCall('facebook', 'logout'),
}
