export interface Device {
  /** The browser presents itself as the Android app. */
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
  /** iOS: the maker's identifier of the model, such as "iPhone12,1"; empty elsewhere. */
  modelId: string
  /** Stays the same for as long as the app is installed. */
  uniqueId(): string
  isEmulator(): Promise<boolean>
  /** The SIM card's network, or "NO SIM". */
  carrier(): Promise<string>
  userAgent(): Promise<string>
}
