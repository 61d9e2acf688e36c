import type { Unsubscribe } from '../emitter'

export interface InstallConversion {
  /** The vendor's record as JSON text. */
  data: string
}

export interface AttributionLink {
  data?: { deep_link_value?: string }
}

export interface AttributionOptions {
  devKey: string
  /** iOS only; empty elsewhere. */
  appId: string
}

export interface Attribution {
  /** Stays off without a key. */
  start(options: AttributionOptions): void
  /** Completes also when the service is off. */
  setCustomerUserId(id: string): Promise<void>
  /** Android: lets the vendor notice that the app was removed. */
  updateUninstallToken(token: string): void
  onInstallConversion(listener: (conversion: InstallConversion) => void): Unsubscribe
  onDeepLink(listener: (link: AttributionLink) => void): Unsubscribe
}
