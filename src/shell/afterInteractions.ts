/** No screen change takes this long; one whose end never comes must not hold the app up. */
const LONGEST_MS = 1000

let running = 0
const waiting = new Set<() => void>()

/** Announces an animation that work should wait for. Call the result when it has ended. */
export function startInteraction() {
  running++
  let hasEnded = false
  const end = () => {
    if (hasEnded) return
    hasEnded = true
    clearTimeout(timer)
    running--
    if (running === 0) runWaiting()
  }
  const timer = setTimeout(end, LONGEST_MS)
  return end
}

/** Calls back once the running animations have ended; on the next frame when there are none. */
export function afterInteractions(callback: () => void) {
  waiting.add(callback)
  // A screen change that this very turn has caused starts with the next drawing.
  requestAnimationFrame(() => {
    if (running === 0) runWaiting()
  })
  return () => {
    waiting.delete(callback)
  }
}

function runWaiting() {
  const callbacks = [...waiting]
  waiting.clear()
  for (const callback of callbacks) callback()
}
