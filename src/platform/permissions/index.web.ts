import { answerOr, record } from '../browserTest'
import type { PermissionAnswer, Permissions } from './types'

export * from './types'

export const permissions: Permissions = {
  check: async name => answerOr<PermissionAnswer>(`permissions.${name}`, 'granted'),
  async request(name) {
    record('permissions', 'request', name)
    return answerOr<PermissionAnswer>(`permissions.${name}`, 'granted')
  },
}
