import { useSyncExternalStore } from 'react'
import { createEmitter } from '@/platform/emitter'

const changes = createEmitter<void>()

/** Whether the phone is connected, and the requests that wait until it is again. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know the holder by its name
export class ConnectionIndicatorHelper {
  static isConnected = true
  /** When the last loss of the connection ended. */
  static returnedAt = 0
  static readonly retryCallbacks = new Map<string, () => void>()

  /** A connection that returns re-sends what waits, also after a loss too short for a banner. */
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
    // A callback that was just removed can leave the next number to one that still waits.
    while (retryCallbacks.has(String(id))) id++
    retryCallbacks.set(String(id), callback)
    return String(id)
  }

  static removeAutoRetryCallback(id: string) {
    ConnectionIndicatorHelper.retryCallbacks.delete(id)
  }

  /** Removes none: each callback removes itself after its re-send. */
  static executeRetryCallbacks() {
    for (const callback of [...ConnectionIndicatorHelper.retryCallbacks.values()]) callback()
  }
}

/** Without a connection a request waits for it, and counts as loading all that time. */
export const useIsConnected = () =>
  useSyncExternalStore(changes.on, () => ConnectionIndicatorHelper.isConnected)
