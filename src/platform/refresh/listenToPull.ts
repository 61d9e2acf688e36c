import { swallowNextClick } from '../swallowNextClick'

interface PullListener {
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

type Point = Pick<MouseEvent, 'clientX' | 'clientY'>

/**
 * Listens to a finger, or a mouse with its button down, that pulls a list down at its top. The list's scrolling element
 * must be inside `frame`.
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
      // The finger has moved in another direction first, so this is a scroll.
      if (Math.hypot(aside, down) > 8) from = null
      return
    }
    if (event.cancelable) event.preventDefault()
    // Otherwise an iframe inside the list would get the mouse events as soon as the mouse is above it.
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

  // Without this, pulling with a mouse would select text, and the next pull would drag that text. Chromium crashes if
  // another page opens during the drag.
  const preventSelection = (event: Event) => {
    if (from) event.preventDefault()
  }

  const listeners: [string, (event: never) => void][] = [
    ['selectstart', preventSelection],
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
    // If the touched row is removed during the touch, only that row still gets the `touchend` event.
    for (const type of ['touchend', 'touchcancel']) {
      target?.addEventListener(type, end, { once: true })
    }
  }
  const moveTouch = (event: TouchEvent) => move(event.touches[0], event)

  for (const [name, listener] of listeners) {
    // Not passive, so that `preventDefault` can stop the browser from scrolling.
    frame.addEventListener(name, listener as EventListener, { passive: false })
  }
  return () => {
    for (const [name, listener] of listeners) {
      frame.removeEventListener(name, listener as EventListener)
    }
  }
}

const byMouse = (event: PointerEvent) => event.pointerType === 'mouse'

/** Whether neither the list nor a scroll view inside it can scroll up. */
function isAtTop(target: EventTarget | null, frame: HTMLElement) {
  let element = target instanceof Element ? target : null
  while (element && element !== frame) {
    if (element.scrollTop > 0) return false
    element = element.parentElement
  }
  return element === frame
}
