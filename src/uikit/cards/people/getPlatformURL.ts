import { safeUrlWithProtocol } from '../../core/utils/safeUrlWithProtocol'

/** The path that shows an outside address in the in-app browser. */
export const getPlatformURL = (address: string) =>
  `/browser?url=${encodeURIComponent(safeUrlWithProtocol(address))}`
