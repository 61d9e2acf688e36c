import { recordCall, resultOr } from '../browserTest'
import type { PermissionStatus, Permissions } from './types'

export * from './types'

export const permissions: Permissions = {
  check: async name => resultOr<PermissionStatus>(`permissions.${name}`, 'granted'),
  async request(name) {
    recordCall('permissions', 'request', name)
    return resultOr<PermissionStatus>(`permissions.${name}`, 'granted')
  },
}
