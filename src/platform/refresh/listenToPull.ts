import { swallowNextClick } from '../swallowNextClick'

interface PullListener {
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

type Point = Pick<MouseEvent, 'clientX' | 'clientY'>

/**
 * Follows a finger, or a mouse with its button down, that pulls a list below its upper end. The frame
 * holds the scrolling element as its first child.
 */
export function listenToPull(frame: HTMLElement, { onPull, onRelease }: PullListener) {
  let from: { x: number; y: number } | null = null
  let distance = 0

  const begin = ({ clientX, clientY }: Point, target: EventTarget | null) => {
    distance = 0
    from = isAtTop(target, frame) ? { x: clientX, y: clientY } : null
  }
  const move = ({ clientX, clientY }: Point, event: Event) => {
    if (!from) return
    const down = clientY - from.y
    const aside = Math.abs(clientX - from.x)
    const isPull = distance > 0 || (down > 8 && down > aside)
    if (!isPull) {
      // The finger went elsewhere first: from here on it scrolls.
      if (Math.hypot(aside, down) > 8) from = null
      return
    }
    if (event.cancelable) event.preventDefault()
    // A frame inside the list would swallow what the mouse does above it.
    if (event instanceof PointerEvent) frame.setPointerCapture(event.pointerId)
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

  // What a mouse selects while it pulls would be dragged away by the next pull, and Chromium crashes
  // when another page opens in the middle of it.
  const keepFromSelecting = (event: Event) => {
    if (from) event.preventDefault()
  }

  const listeners: [string, (event: never) => void][] = [
    ['selectstart', keepFromSelecting],
    ['touchstart', (event: TouchEvent) => beginTouch(event)],
    ['touchmove', (event: TouchEvent) => moveTouch(event)],
    ['touchend', end],
    ['touchcancel', end],
    ['pointerdown', (event: PointerEvent) => byMouse(event) && begin(event, event.target)],
    ['pointermove', (event: PointerEvent) => byMouse(event) && move(event, event)],
    ['pointerup', (event: PointerEvent) => byMouse(event) && end()],
    ['pointercancel', (event: PointerEvent) => byMouse(event) && end()],
  ]
  const beginTouch = ({ touches, target }: TouchEvent) => {
    begin(touches[0], target)
    // A row that goes away under the finger is still the only one to hear of its end.
    for (const type of ['touchend', 'touchcancel']) {
      target?.addEventListener(type, end, { once: true })
    }
  }
  const moveTouch = (event: TouchEvent) => move(event.touches[0], event)

  for (const [name, listener] of listeners) {
    // Not passive, or the browser would scroll the page beneath the pull.
    frame.addEventListener(name, listener as EventListener, { passive: false })
  }
  return () => {
    for (const [name, listener] of listeners) {
      frame.removeEventListener(name, listener as EventListener)
    }
  }
}

const byMouse = (event: PointerEvent) => event.pointerType === 'mouse'

/** Nothing between the touched element and the list may still have way to scroll up. */
function isAtTop(target: EventTarget | null, frame: HTMLElement) {
  let element = target instanceof Element ? target : null
  while (element && element !== frame) {
    if (element.scrollTop > 0) return false
    element = element.parentElement
  }
  return element === frame
}
