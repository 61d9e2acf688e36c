import type { ViewToken } from '@shopify/flash-list'

interface Report<Row> {
  viewableItems: ViewToken<Row>[]
}

const thresholds = [
  { viewAreaCoveragePercentThreshold: 80 },
  // Not 100: FlashList compares exactly, and fractions of a point would make a fully visible row fail.
  { itemVisiblePercentThreshold: 99.9 },
]

/** Viewability callbacks for a list. `onSeen` gets each row once it covers most of the list or is fully visible. */
export function createSeenRules<Row>(onSeen: (report: Report<Row>) => void) {
  const inView = thresholds.map((): ViewToken<Row>[] => [])
  return thresholds.map((threshold, rule) => ({
    viewabilityConfig: { minimumViewTime: 100, ...threshold },
    onViewableItemsChanged({ viewableItems }: Report<Row>) {
      const known = new Set(inView.flat().map(({ index }) => index))
      inView[rule] = viewableItems
      onSeen({ viewableItems: viewableItems.filter(({ index }) => !known.has(index)) })
    },
  }))
}
