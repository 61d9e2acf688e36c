import type { Unsubscribe } from '../emitter'

export interface InstallConversion {
  /** The attribution service's data about the installation, as JSON text. */
  data: string
}

export interface AttributionLink {
  data?: { deep_link_value?: string }
}

export interface AttributionOptions {
  devKey: string
  /** The app's id in the App Store. Empty on Android. */
  appId: string
}

export interface Attribution {
  /** Does nothing if `devKey` is empty. */
  start(options: AttributionOptions): void
  /** Also resolves if the service is off. */
  setCustomerUserId(id: string): Promise<void>
  /** Android: lets the vendor detect that the app was uninstalled. */
  updateUninstallToken(token: string): void
  onInstallConversion(listener: (conversion: InstallConversion) => void): Unsubscribe
  onDeepLink(listener: (link: AttributionLink) => void): Unsubscribe
}
