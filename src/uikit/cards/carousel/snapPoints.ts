interface Row {
  /** The width of the view that the cards scroll in. */
  width: number
  count: number
  isFullWidth: boolean
  containerPadding: number
  itemEdgePadding: number
}

/** The width of a card with its margins, and the scroll offsets at which the second, third … card is shown. */
export function snapPoints({ width, count, isFullWidth, ...padding }: Row) {
  const slotWidth = isFullWidth ? width : width * 0.85
  const remainingWidth = width - (slotWidth + (isFullWidth ? 0 : 2 * padding.containerPadding))
  const first = slotWidth - (remainingWidth - padding.itemEdgePadding) / 2
  const offsets = Array.from({ length: count }, (_, index) => Math.trunc(first + index * slotWidth))
  return { slotWidth, offsets }
}

/** The index of the card at the offset where a swipe has ended. */
export function getIndexAtOffset(offset: number, offsets: readonly number[]): number {
  const position = Math.trunc(offset)
  return position <= 0 ? 0 : offsets.findIndex(point => point >= position) + 1
}
