import { createEmitter } from '@/platform/emitter'
import { RouteNavigationService } from './RouteNavigationService'

/** Contents couldn't be loaded anew. The old ones stay, and would pass for the newest. */
export const failedRefreshes = createEmitter<void>()

let current: { isTold: boolean; screen?: string } | undefined

/**
 * Runs the refresh that the reader has pulled for. Each read that begins within the call belongs to it,
 * and is told if it fails.
 */
export function pull(refresh: () => void) {
  current = { isTold: false, screen: getScreenInFront() }
  try {
    refresh()
  } finally {
    current = undefined
  }
}

/** For a read that begins now: what to call if it fails. One pull is told once, whatever it reads. */
export function watchPull() {
  const pulled = current
  return () => {
    // A server that doesn't answer fails late. On another page it would seem to be that one's failure.
    if (!pulled || pulled.isTold || pulled.screen !== getScreenInFront()) return
    pulled.isTold = true
    failedRefreshes.emit()
  }
}

function getScreenInFront() {
  const { navigationRef } = RouteNavigationService
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
}
