import type { ViewToken } from '@shopify/flash-list'

interface VisibleRows<Row> {
  viewableItems: ViewToken<Row>[]
}

const thresholds = [
  { viewAreaCoveragePercentThreshold: 80 },
  // Not 100: FlashList compares exactly, and fractions of a point would make a fully visible row fail.
  { itemVisiblePercentThreshold: 99.9 },
]

/**
 * Viewability callbacks for a list. `onSeen` is called with a row as soon as the row covers 80% of the list or is fully
 * visible, and again when it scrolls back into view.
 */
export function createViewabilityPairs<Row>(onSeen: (report: VisibleRows<Row>) => void) {
  const visibleRows = thresholds.map((): ViewToken<Row>[] => [])
  return thresholds.map((threshold, pairIndex) => ({
    viewabilityConfig: { minimumViewTime: 100, ...threshold },
    onViewableItemsChanged({ viewableItems }: VisibleRows<Row>) {
      const alreadySeen = new Set(visibleRows.flat().map(({ index }) => index))
      visibleRows[pairIndex] = viewableItems
      onSeen({ viewableItems: viewableItems.filter(({ index }) => !alreadySeen.has(index)) })
    },
  }))
}
