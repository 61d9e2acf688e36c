import { useSyncExternalStore } from 'react'
import { createEmitter } from '@/platform/emitter'

const changes = createEmitter<void>()

/** Whether the phone is online, and the callbacks that send parked requests again once it is. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know this class by its name
export class ConnectionIndicatorHelper {
  static isConnected = true
  /** When a lost connection last returned, in milliseconds since the epoch. */
  static returnedAt = 0
  static readonly retryCallbacks = new Map<string, () => void>()

  /** Sends the parked requests again when the network is back, even after a drop too short for the offline banner. */
  static setConnectionStatus(isConnected: boolean) {
    const returned = isConnected && !ConnectionIndicatorHelper.isConnected
    ConnectionIndicatorHelper.isConnected = isConnected
    if (returned) ConnectionIndicatorHelper.returnedAt = Date.now()
    changes.emit()
    if (returned) ConnectionIndicatorHelper.executeRetryCallbacks()
  }

  static addAutoRetryCallback(callback: () => void): string {
    const { retryCallbacks } = ConnectionIndicatorHelper
    let id = Date.now() + retryCallbacks.size
    // `size` shrinks when a callback is removed, so this id can already belong to another callback in the map.
    while (retryCallbacks.has(String(id))) id++
    retryCallbacks.set(String(id), callback)
    return String(id)
  }

  static removeAutoRetryCallback(id: string) {
    ConnectionIndicatorHelper.retryCallbacks.delete(id)
  }

  /** Calls all callbacks. They are copied first, because a callback may remove itself from the map. */
  static executeRetryCallbacks() {
    for (const callback of [...ConnectionIndicatorHelper.retryCallbacks.values()]) callback()
  }
}

/** Whether the phone is online. While it isn't, queries are parked, and their `loading` stays true. */
export const useIsConnected = () =>
  useSyncExternalStore(changes.on, () => ConnectionIndicatorHelper.isConnected)
