import { swallowNextClick } from '../swallowNextClick'

/**
 * Rows of cards are made for a finger, and a plain mouse can't scroll sideways. So a mouse with its
 * button down drags them, and a flick carries them on.
 */
export function panByMouse() {
  let row: HTMLElement | null = null
  let from = { x: 0, y: 0, scroll: 0 }
  let isDragging = false
  let speed = 0
  let snapType = ''

  document.addEventListener('pointerdown', event => {
    isDragging = false
    speed = 0
    row = event.pointerType === 'mouse' && event.button === 0 ? rowAround(event.target) : null
    if (row) from = { x: event.clientX, y: event.clientY, scroll: row.scrollLeft }
  })
  document.addEventListener('pointermove', event => {
    if (!row) return
    const aside = event.clientX - from.x
    if (!isDragging) {
      const down = Math.abs(event.clientY - from.y)
      if (Math.max(Math.abs(aside), down) < 8) return
      if (down > Math.abs(aside)) {
        row = null
        return
      }
      isDragging = true
      row.setPointerCapture(event.pointerId)
      snapType = row.style.scrollSnapType
      row.style.scrollSnapType = 'none'
    }
    speed = 0.6 * speed + 0.4 * event.movementX
    row.scrollLeft = from.scroll - aside
  })
  document.addEventListener('pointerup', release)
  document.addEventListener('pointercancel', release)
  // Otherwise the browser drags the picture or the link itself.
  document.addEventListener('dragstart', event => row && event.preventDefault())

  function release() {
    if (row && isDragging) {
      swallowNextClick(row)
      const flicked = row
      glide(flicked, restNear(flicked, flicked.scrollLeft - speed * 5), () =>
        restoreSnapping(flicked),
      )
    }
    row = null
  }

  /** Lets the browser say where a row that snaps would come to rest, without moving it. */
  function restNear(flicked: HTMLElement, target: number) {
    const here = flicked.scrollLeft
    restoreSnapping(flicked)
    flicked.scrollLeft = target
    const rest = flicked.scrollLeft
    flicked.style.scrollSnapType = 'none'
    flicked.scrollLeft = here
    return rest
  }

  function restoreSnapping(flicked: HTMLElement) {
    flicked.style.scrollSnapType = snapType
  }
}

/** By hand: a smooth scroll of the browser's own takes up the snapping on its way. */
function glide(row: HTMLElement, to: number, then: () => void) {
  const from = row.scrollLeft
  const start = performance.now()
  const step = (now: number) => {
    const part = Math.min(1, (now - start) / 250)
    row.scrollLeft = from + (to - from) * (1 - (1 - part) ** 3)
    if (part < 1) requestAnimationFrame(step)
    else then()
  }
  requestAnimationFrame(step)
}

function rowAround(target: EventTarget | null) {
  let element = target instanceof HTMLElement ? target : null
  while (element) {
    const isRow = element.scrollWidth > element.clientWidth + 1
    if (isRow && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element
    element = element.parentElement
  }
  return null
}
