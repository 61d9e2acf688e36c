export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export interface PopUpRoom {
  /** The element that the pop-up belongs to, measured from the layer's corner. */
  anchor: Box
  popUp: { width: number; height: number }
  layerWidth: number
  topInset: number
  /** Raises the pop-up further. */
  offset?: number
}

/** Above the anchor, on the side where there is more room. */
export function placePopUp({ anchor, popUp, layerWidth, topInset, offset = 0 }: PopUpRoom) {
  const top = Math.max(0, anchor.y - topInset - popUp.height - offset)
  const roomRight = layerWidth - (anchor.x + anchor.width)
  const within = (distance: number) => Math.max(0, Math.min(distance, layerWidth - popUp.width))
  return anchor.x <= roomRight ? { top, left: within(anchor.x) } : { top, right: within(roomRight) }
}
