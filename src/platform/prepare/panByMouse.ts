import { swallowNextClick } from '../swallowNextClick'

const horizontal = {
  along: 'clientX',
  across: 'clientY',
  movement: 'movementX',
  scroll: 'scrollLeft',
} as const
const vertical = {
  along: 'clientY',
  across: 'clientX',
  movement: 'movementY',
  scroll: 'scrollTop',
} as const
type Axis = typeof horizontal | typeof vertical

/**
 * Lets a mouse drag horizontal rows of cards and the pages of a vertical pager. Without this, a plain mouse can't
 * scroll sideways. After a flick the content continues to move.
 */
export function panByMouse() {
  let row: HTMLElement | null = null
  let axis: Axis = horizontal
  let from = { along: 0, across: 0, scroll: 0 }
  let isDragging = false
  let speed = 0
  let snapType = ''
  let endGlide = () => {}

  document.addEventListener('pointerdown', event => {
    // Otherwise the animation would overwrite the scrolling that this press starts.
    endGlide()
    isDragging = false
    speed = 0
    row = event.pointerType === 'mouse' && event.button === 0 ? findRow(event.target) : null
    if (!row) return
    axis = isVerticalPager(row) ? vertical : horizontal
    from = { along: event[axis.along], across: event[axis.across], scroll: row[axis.scroll] }
  })
  document.addEventListener('pointermove', event => {
    if (!row) return
    const distance = event[axis.along] - from.along
    if (!isDragging) {
      const across = Math.abs(event[axis.across] - from.across)
      if (Math.max(Math.abs(distance), across) < 8) return
      if (across > Math.abs(distance)) {
        row = null
        return
      }
      isDragging = true
      row.setPointerCapture(event.pointerId)
      snapType = row.style.scrollSnapType
      row.style.scrollSnapType = 'none'
    }
    speed = 0.6 * speed + 0.4 * event[axis.movement]
    row[axis.scroll] = from.scroll - distance
  })
  document.addEventListener('pointerup', release)
  document.addEventListener('pointercancel', release)
  // Otherwise the browser would drag the picture or the link.
  document.addEventListener('dragstart', event => row && event.preventDefault())

  function release() {
    if (row && isDragging) {
      swallowNextClick(row)
      const flicked = row
      endGlide = glide(
        flicked,
        axis,
        findSnapPosition(flicked, flicked[axis.scroll] - speed * 5),
        () => restoreSnapping(flicked),
      )
    }
    row = null
  }

  /** The position where the browser would snap. Scrolls there and back in the same task, so that nothing is visible. */
  function findSnapPosition(flicked: HTMLElement, target: number) {
    const current = flicked[axis.scroll]
    restoreSnapping(flicked)
    flicked[axis.scroll] = target
    const snapped = flicked[axis.scroll]
    flicked.style.scrollSnapType = 'none'
    flicked[axis.scroll] = current
    return snapped
  }

  function restoreSnapping(flicked: HTMLElement) {
    flicked.style.scrollSnapType = snapType
  }
}

/** Animated by hand, because the browser's smooth scrolling would snap on the way. */
function glide(row: HTMLElement, axis: Axis, to: number, then: () => void) {
  const from = row[axis.scroll]
  const start = performance.now()
  let isOver = false
  const move = (part: number) => {
    if (isOver) return
    row[axis.scroll] = from + (to - from) * (1 - (1 - part) ** 3)
    isOver = part === 1
    if (isOver) then()
    else requestAnimationFrame(step)
  }
  // `now` can be earlier than `start`, or much later than the end of the animation.
  const step = (now: number) => move(Math.min(1, Math.max(0, (now - start) / 250)))
  requestAnimationFrame(step)
  return () => move(1)
}

function findRow(target: EventTarget | null) {
  let element = target instanceof HTMLElement ? target : null
  while (element) {
    if (isVerticalPager(element)) return element
    const isRow = element.scrollWidth > element.clientWidth + 1
    if (isRow && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element
    element = element.parentElement
  }
  return null
}

const isVerticalPager = (element: HTMLElement) => 'verticalPager' in element.dataset
