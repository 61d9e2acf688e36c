import type { Unsubscribe } from '../emitter'

export interface PushNotification {
  title?: string
  body?: string
  /** The data that the server put beside the text. */
  additionalData?: Record<string, unknown>
  launchURL?: string
}

export interface PushSubscription {
  id?: string
  token?: string
}

export interface Push {
  /** Stays off without an app id. */
  start(appId: string): void
  /** Whether the system would still show its question. */
  canRequestPermission(): Promise<boolean>
  /** Asks the reader; once refused, leads to the phone's settings when `fallbackToSettings` is set. */
  requestPermission(fallbackToSettings: boolean): Promise<boolean>
  /** iOS tells more than yes or no. */
  permissionStatus(): Promise<'undetermined' | 'denied' | 'granted' | 'provisional' | 'ephemeral'>
  optIn(): void
  setConsentGiven(isGiven: boolean): void
  login(userId: string): void
  logout(): void
  subscription(): Promise<PushSubscription>
  onSubscriptionChange(listener: (subscription: PushSubscription) => void): Unsubscribe
  /** Also delivers the tap that started the app, to the first listener. */
  onTap(listener: (notification: PushNotification) => void): Unsubscribe
}
