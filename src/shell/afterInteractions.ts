/** No screen transition takes this long. Without this limit a transition that never ends would block all callbacks. */
const MAX_DURATION_MS = 1000

let running = 0
const pendingCallbacks = new Set<() => void>()

/** To be called when an animation starts. Call the returned function when it has ended. */
export function startInteraction() {
  running++
  let hasEnded = false
  const end = () => {
    if (hasEnded) return
    hasEnded = true
    clearTimeout(timer)
    running--
    if (running === 0) runPendingCallbacks()
  }
  const timer = setTimeout(end, MAX_DURATION_MS)
  return end
}

/** Calls back once all animations have ended, or in the next frame if none is running. */
export function afterInteractions(callback: () => void) {
  pendingCallbacks.add(callback)
  // Checks `running` only in the next frame, because a screen transition that the current event causes starts with the
  // next render.
  requestAnimationFrame(() => {
    if (running === 0) runPendingCallbacks()
  })
  return () => {
    pendingCallbacks.delete(callback)
  }
}

function runPendingCallbacks() {
  const callbacks = [...pendingCallbacks]
  pendingCallbacks.clear()
  for (const callback of callbacks) callback()
}
