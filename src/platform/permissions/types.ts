export type PermissionName = 'storage' | 'camera' | 'notifications' | 'location' | 'tracking'

/** "blocked": the system won't ask again; only the phone's settings help. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable'

export interface PermissionReason {
  title: string
  message: string
  buttonPositive: string
}

export interface Permissions {
  check(name: PermissionName): Promise<PermissionAnswer>
  /** Android explains the reason first to a reader who has refused before. */
  request(name: PermissionName, reason?: PermissionReason): Promise<PermissionAnswer>
}
