import type { ViewToken } from '@shopify/flash-list'

interface VisibleRows<Row> {
  viewableItems: ViewToken<Row>[]
}

const thresholds = [
  { viewAreaCoveragePercentThreshold: 80 },
  // Not 100: FlashList compares exactly, and fractions of a point would make a fully visible row fail.
  { itemVisiblePercentThreshold: 99.9 },
]

/** Viewability callbacks for a list. `onSeen` gets each row once it covers most of the list or is fully visible. */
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
