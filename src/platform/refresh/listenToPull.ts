interface PullListener {
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

/**
 * Follows a finger, or a mouse with its button down, that pulls a list below its upper end. The frame
 * holds the scrolling element as its first child.
 */
export function listenToPull(frame: HTMLElement, { onPull, onRelease }: PullListener) {
  let from: { x: number; y: number } | null = null
  let distance = 0

  const begin = (x: number, y: number, target: EventTarget | null) => {
    distance = 0
    from = isAtTop(target, frame) ? { x, y } : null
  }
  const move = (x: number, y: number, event: Event) => {
    if (!from) return
    const down = y - from.y
    const isPull = distance > 0 || (down > 8 && down > Math.abs(x - from.x))
    if (!isPull) {
      // The finger went elsewhere first: from here on it scrolls.
      if (Math.hypot(x - from.x, down) > 8) from = null
      return
    }
    if (event.cancelable) event.preventDefault()
    distance = Math.max(1, down / 2)
    onPull(distance)
  }
  const end = () => {
    from = null
    if (distance === 0) return
    onRelease(distance)
    distance = 0
    swallowNextClick(frame)
  }

  const listeners: [EventTarget, string, (event: never) => void][] = [
    [frame, 'touchstart', (event: TouchEvent) => beginTouch(event)],
    [frame, 'touchmove', (event: TouchEvent) => moveTouch(event)],
    [frame, 'touchend', end],
    [frame, 'touchcancel', end],
    [frame, 'mousedown', (event: MouseEvent) => begin(event.clientX, event.clientY, event.target)],
    [window, 'mousemove', (event: MouseEvent) => move(event.clientX, event.clientY, event)],
    [window, 'mouseup', end],
  ]
  const beginTouch = ({ touches, target }: TouchEvent) =>
    begin(touches[0].clientX, touches[0].clientY, target)
  const moveTouch = (event: TouchEvent) =>
    move(event.touches[0].clientX, event.touches[0].clientY, event)

  for (const [target, name, listener] of listeners) {
    // Not passive, or the browser would scroll the page beneath the pull.
    target.addEventListener(name, listener as EventListener, { passive: false })
  }
  return () => {
    for (const [target, name, listener] of listeners) {
      target.removeEventListener(name, listener as EventListener)
    }
  }
}

/** Nothing between the touched element and the list may still have way to scroll up. */
function isAtTop(target: EventTarget | null, frame: HTMLElement) {
  let element = target instanceof Element ? target : null
  while (element && element !== frame) {
    if (element.scrollTop > 0) return false
    element = element.parentElement
  }
  return element === frame
}

/** The finger leaves on some card, which must not open. */
function swallowNextClick(frame: HTMLElement) {
  const swallow = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  frame.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => frame.removeEventListener('click', swallow, { capture: true }), 50)
}
