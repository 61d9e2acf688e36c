interface Row {
  /** Of the view that the cards scroll in. */
  width: number
  count: number
  isFullWidth: boolean
  containerPadding: number
  itemEdgePadding: number
}

/** How wide a card's slot is, and where the scroll stands when the second, third … card shows. */
export function snapPoints({ width, count, isFullWidth, ...padding }: Row) {
  const slotWidth = isFullWidth ? width : width * 0.85
  const rest = width - (slotWidth + (isFullWidth ? 0 : 2 * padding.containerPadding))
  const first = slotWidth - (rest - padding.itemEdgePadding) / 2
  const offsets = Array.from({ length: count }, (_, index) => Math.trunc(first + index * slotWidth))
  return { slotWidth, offsets }
}

/** The card that shows where a swipe has settled. */
export function restingIndex(offset: number, offsets: readonly number[]): number {
  const position = Math.trunc(offset)
  return position <= 0 ? 0 : offsets.findIndex(point => point >= position) + 1
}
