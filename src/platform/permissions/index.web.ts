import { record, resultOr } from '../browserTest'
import type { PermissionAnswer, Permissions } from './types'

export * from './types'

export const permissions: Permissions = {
  check: async name => resultOr<PermissionAnswer>(`permissions.${name}`, 'granted'),
  async request(name) {
    record('permissions', 'request', name)
    return resultOr<PermissionAnswer>(`permissions.${name}`, 'granted')
  },
}
