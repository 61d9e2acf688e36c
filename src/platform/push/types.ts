import type { Unsubscribe } from '../emitter'

export interface PushNotification {
  title?: string
  body?: string
  /** The data that the server has sent with the notification. */
  additionalData?: Record<string, unknown>
  launchURL?: string
}

export interface PushSubscription {
  id?: string
  token?: string
}

export interface Push {
  /** Does nothing if `appId` is empty. */
  start(appId: string): void
  /** Whether the system would still show its permission dialog. */
  canRequestPermission(): Promise<boolean>
  /**
   * Shows the permission dialog. If the reader has denied it before, `fallbackToSettings` opens the phone's settings.
   */
  requestPermission(fallbackToSettings: boolean): Promise<boolean>
  /** "provisional" and "ephemeral" exist only on iOS. */
  permissionStatus(): Promise<'undetermined' | 'denied' | 'granted' | 'provisional' | 'ephemeral'>
  optIn(): void
  setConsentGiven(isGiven: boolean): void
  login(userId: string): void
  logout(): void
  subscription(): Promise<PushSubscription>
  onSubscriptionChange(listener: (subscription: PushSubscription) => void): Unsubscribe
  /** The first listener also gets the tap that opened the app. */
  onTap(listener: (notification: PushNotification) => void): Unsubscribe
}
