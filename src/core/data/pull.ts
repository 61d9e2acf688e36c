import { createEmitter } from '@/platform/emitter'

/** Contents couldn't be loaded anew. The old ones stay, and would pass for the newest. */
export const failedRefreshes = createEmitter<void>()

let current: { isTold: boolean } | undefined

/**
 * Runs the refresh that the reader has pulled for. Each read that begins within the call belongs to it,
 * and is told if it fails. A page that has no contents shows the failure itself.
 */
export function pull(refresh: () => void, hasContents = true) {
  current = { isTold: !hasContents }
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
    if (!pulled || pulled.isTold) return
    pulled.isTold = true
    failedRefreshes.emit()
  }
}
