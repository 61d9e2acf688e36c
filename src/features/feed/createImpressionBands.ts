import type { ViewabilityConfig } from 'react-native'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { VisibilitySignal } from '@/tracking/impressions/ScrollTracking'

interface ViewableReport {
  viewableItems: { index: number | null }[]
}

const TIME_TO_SEE = 500
const BAND_WIDTH = 10
const bands = Array.from({ length: 10 }, (_, band) => ({
  min: band * BAND_WIDTH,
  max: (band + 1) * BAND_WIDTH,
}))

/**
 * The `viewabilityConfigCallbackPairs` of a list, for impression events. Each band is ten per cent of the list's
 * height: a row that covers 35 per cent dispatches three signals to the card at its index. A row that is completely
 * visible dispatches all ten.
 */
export function createImpressionBands(dispatcher: Dispatcher, list: string) {
  const createPair = (threshold: ViewabilityConfig, coveredBands: typeof bands) => ({
    // With `minimumViewTime` the list would start a timer for each pair in each frame of a scroll. `countSeenRows` has
    // only one.
    viewabilityConfig: { ...threshold, minimumViewTime: 0, waitForInteraction: false },
    ...countSeenRows(index => {
      for (const band of coveredBands) {
        const signal: VisibilitySignal = { index, ...band }
        dispatcher.dispatchSimilar(`${list}-scroll-track-${index}-position`, signal)
      }
    }),
  })
  return [
    ...bands.map(band => createPair({ viewAreaCoveragePercentThreshold: band.max }, [band])),
    // Not 100: FlashList compares fractions of points, and would miss some rows that are completely visible.
    createPair({ itemVisiblePercentThreshold: 99.9 }, bands),
  ]
}

/** Calls `onSeen` for each row that has been visible for `TIME_TO_SEE`. */
function countSeenRows(onSeen: (index: number) => void) {
  let seenTimes = new Map<number, number>()
  let hasTimer = false
  let isPaused = false

  const reportSeenRows = () => {
    if (isPaused) return
    const now = Date.now()
    const remainingTimes = [...seenTimes].flatMap(([index, time]) => {
      if (time > now) return time - now
      onSeen(index)
      return []
    })
    if (hasTimer || remainingTimes.length === 0) return
    hasTimer = true
    setTimeout(
      () => {
        hasTimer = false
        reportSeenRows()
      },
      Math.min(...remainingTimes),
    )
  }

  const count = (rows: number[]) => {
    seenTimes = new Map(rows.map(row => [row, seenTimes.get(row) ?? Date.now() + TIME_TO_SEE]))
    reportSeenRows()
  }
  return {
    onViewableItemsChanged: ({ viewableItems }: ViewableReport) =>
      count(viewableItems.flatMap(({ index }) => index ?? [])),
    /**
     * For the time in which the list shows skeletons. Afterwards the visible rows are counted anew, because the list
     * doesn't report a row again when only its content has changed.
     */
    setPaused(next: boolean) {
      isPaused = next
      const rows = [...seenTimes.keys()]
      seenTimes.clear()
      count(rows)
    },
  }
}
