export type PermissionName = 'storage' | 'camera' | 'notifications' | 'location' | 'tracking'

/**
 * "blocked" means that the system doesn't show its dialog again. The permission can only be granted in the phone's
 * settings.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable'

export interface PermissionReason {
  title: string
  message: string
  buttonPositive: string
}

export interface Permissions {
  check(name: PermissionName): Promise<PermissionStatus>
  /** On Android the reason is shown first if the reader has denied the permission before. */
  request(name: PermissionName, reason?: PermissionReason): Promise<PermissionStatus>
}
