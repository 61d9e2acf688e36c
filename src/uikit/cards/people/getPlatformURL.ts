import { safeUrlWithProtocol } from '../../core/utils/safeUrlWithProtocol'

/** The path that opens an external address in the in-app browser. */
export const getPlatformURL = (address: string) =>
  `/browser?url=${encodeURIComponent(safeUrlWithProtocol(address))}`
