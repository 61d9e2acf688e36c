export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export type TooltipPosition = 'top' | 'bottom' | 'side-by-side'

interface BubbleLayout {
  position: TooltipPosition
  /** Relative to the layer in which the bubble is rendered. */
  anchor: Box
  bubble: { width: number; height: number }
  windowWidth: number
  /** Moves the bubble up, or with the position "side-by-side" away from the anchor. */
  offset: number
  /** Moves the bubble up, or down if negative, because the system's font leaves space around the arrow. */
  shift: number
}

interface Placement {
  top: number
  left?: number
  right?: number
  /** Whether there is an arrow before or after the bubble, and its position along the edge. */
  arrows: { before: boolean; after: boolean; align: 'flex-start' | 'center' | 'flex-end' }
}

/** Places the bubble next to its anchor, but within the window. */
export function placeBubble(layout: BubbleLayout): Placement {
  const { position, anchor, bubble, windowWidth } = layout
  const centered = anchor.x - bubble.width / 2 + anchor.width / 2
  const room = windowWidth - (centered + bubble.width)
  if (position === 'side-by-side') {
    const arrows = { before: room > centered, after: centered > room, align: 'center' } as const
    return { ...placeBeside(layout), arrows }
  }
  const align = centered <= 0 ? 'flex-start' : room > 0 ? 'center' : 'flex-end'
  const arrows = { before: position === 'bottom', after: position === 'top', align } as const
  return { top: getTop(layout), ...getHorizontalPosition(layout, centered, room), arrows }
}

function getTop({ position, anchor, bubble, offset, shift }: BubbleLayout) {
  const edge = position === 'top' ? anchor.y - bubble.height : anchor.y + anchor.height / 2
  return edge - offset - shift
}

function getHorizontalPosition(
  { anchor, windowWidth }: BubbleLayout,
  centered: number,
  room: number,
) {
  if (room <= 0)
    return { right: windowWidth - (anchor.x + anchor.width + 10) + anchor.width / 2 - 10 }
  return { left: centered > 0 ? centered : anchor.x + anchor.width / 2 - 10 }
}

function placeBeside({ anchor, bubble, windowWidth, offset }: BubbleLayout) {
  const end = anchor.x + anchor.width
  const leftRoom = anchor.x - 10
  const rightRoom = windowWidth - (end + 20)
  if (bubble.width > leftRoom && bubble.width > rightRoom) {
    // The bubble is wider than the space on either side, so it is placed below the anchor.
    return {
      top: anchor.y + anchor.height,
      left: getLeftBelowAnchor(anchor, bubble.width, windowWidth),
    }
  }
  const top = anchor.y + anchor.height / 2 - bubble.height / 2
  return leftRoom > rightRoom
    ? { top, right: windowWidth - anchor.x + offset }
    : { top, left: end + offset }
}

function getLeftBelowAnchor(anchor: Box, width: number, windowWidth: number) {
  const end = anchor.x + anchor.width
  const leftReach = end - 10
  const rightReach = windowWidth - (anchor.x + 10)
  if (width > leftReach && width > rightReach) {
    const overflow = width + anchor.x + 10 - windowWidth
    return rightReach > leftReach ? anchor.x - Math.max(0, overflow) : 10
  }
  if (leftReach > rightReach) return end - width + (windowWidth - end <= 10 ? 0 : 10)
  return anchor.x <= 10 ? 10 : anchor.x - 10
}
