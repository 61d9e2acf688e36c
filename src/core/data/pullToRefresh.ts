import { createEmitter } from '@/platform/emitter'
import { RouteNavigationService } from './RouteNavigationService'

/**
 * Emits when a pull-to-refresh has failed. The old content stays on the screen, and without a message it would look up
 * to date.
 */
export const failedRefreshes = createEmitter<void>()

let current: { isReported: boolean; screen?: string } | undefined

/**
 * Runs a pull-to-refresh. The requests that start during the call belong to it, and it has failed if one of them fails.
 */
export function runPullToRefresh(refresh: () => void) {
  current = { isReported: false, screen: getScreenInFront() }
  try {
    refresh()
  } finally {
    current = undefined
  }
}

/**
 * Called when a request starts. Returns the function to call if it fails. A pull-to-refresh is reported once, even if
 * several of its requests fail.
 */
export function watchPullToRefresh() {
  const pulled = current
  return () => {
    // The request can time out after the reader has opened another page, where the message would be wrong.
    if (!pulled || pulled.isReported || pulled.screen !== getScreenInFront()) return
    pulled.isReported = true
    failedRefreshes.emit()
  }
}

function getScreenInFront() {
  const { navigationRef } = RouteNavigationService
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
}
