export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export interface PopUpLayout {
  /** The element that the pop-up belongs to, relative to the layer. */
  anchor: Box
  popUp: { width: number; height: number }
  layerWidth: number
  topInset: number
  /** Raises the pop-up further. */
  offset?: number
}

/** Returns the position of the pop-up: above the anchor, and extending to the side that has more room. */
export function placePopUp({ anchor, popUp, layerWidth, topInset, offset = 0 }: PopUpLayout) {
  const top = Math.max(0, anchor.y - topInset - popUp.height - offset)
  const roomRight = layerWidth - (anchor.x + anchor.width)
  const withinLayer = (distance: number) =>
    Math.max(0, Math.min(distance, layerWidth - popUp.width))
  return anchor.x <= roomRight
    ? { top, left: withinLayer(anchor.x) }
    : { top, right: withinLayer(roomRight) }
}
