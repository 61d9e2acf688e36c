export interface Device {
  /** "android" in the browser, too. */
  systemName: 'android' | 'ios'
  systemVersion: string
  /** Android's API level; 0 on iOS. */
  apiLevel: number
  appVersion: string
  /** Version and build number, as in "1.0.0.12". */
  readableVersion: string
  applicationName: string
  brand: string
  model: string
  /** iOS: the model's identifier, such as "iPhone12,1". Otherwise empty. */
  modelId: string
  /** Stays the same at least until the app is uninstalled. */
  uniqueId(): string
  isEmulator(): Promise<boolean>
  /** The mobile network's name, or "NO SIM". */
  carrier(): Promise<string>
  userAgent(): Promise<string>
}
