import { record, resultOr } from '../browserTest'
import type { Facebook } from './types'

export * from './types'

export const facebook: Facebook = {
  start: (appId, clientToken) => record('facebook', 'start', appId, clientToken),
  async login(permissions) {
    record('facebook', 'login', permissions)
    return resultOr('facebook.login', 'facebook-token')
  },
  logout: () => record('facebook', 'logout'),
}
