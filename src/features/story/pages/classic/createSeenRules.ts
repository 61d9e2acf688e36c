import type { ViewToken } from '@shopify/flash-list'

interface Report<Row> {
  viewableItems: ViewToken<Row>[]
}

const thresholds = [
  { viewAreaCoveragePercentThreshold: 80 },
  // The list's own test for a whole row is an exact comparison, which fractions of a point fail.
  { itemVisiblePercentThreshold: 99.9 },
]

/** Names each row as it comes to fill most of the list, or to stand wholly in it. */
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
