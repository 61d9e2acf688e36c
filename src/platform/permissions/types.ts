export type PermissionName = 'storage' | 'camera' | 'notifications' | 'location' | 'tracking'

/** "blocked": the system won't ask again; only the phone's settings help. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable'

export interface Permissions {
  check(name: PermissionName): Promise<PermissionAnswer>
  request(name: PermissionName): Promise<PermissionAnswer>
}
