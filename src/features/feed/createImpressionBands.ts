import type { ViewabilityConfig } from 'react-native'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { BandSignal } from '@/tracking/impressions/ScrollTracking'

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
  const rule = (threshold: ViewabilityConfig, covered: typeof bands) => ({
    // With `minimumViewTime` the list would start a timer for each pair in each frame of a scroll. `onceSeen` has one.
    viewabilityConfig: { ...threshold, minimumViewTime: 0, waitForInteraction: false },
    onViewableItemsChanged: onceSeen(index => {
      for (const band of covered) {
        const signal: BandSignal = { index, ...band }
        dispatcher.dispatchSimilar(`${list}-scroll-track-${index}-position`, signal)
      }
    }),
  })
  return [
    ...bands.map(band => rule({ viewAreaCoveragePercentThreshold: band.max }, [band])),
    // Not 100: FlashList compares fractions of points, and would miss some rows that are completely visible.
    rule({ itemVisiblePercentThreshold: 99.9 }, bands),
  ]
}

/** An `onViewableItemsChanged` that calls `onSeen` for each row that has been visible for `TIME_TO_SEE`. */
function onceSeen(onSeen: (index: number) => void) {
  let seenAt = new Map<number, number>()
  let isWaiting = false

  const check = () => {
    const now = Date.now()
    const waits = [...seenAt].flatMap(([index, time]) => {
      if (time > now) return time - now
      onSeen(index)
      return []
    })
    if (isWaiting || waits.length === 0) return
    isWaiting = true
    setTimeout(
      () => {
        isWaiting = false
        check()
      },
      Math.min(...waits),
    )
  }

  return ({ viewableItems }: ViewableReport) => {
    const rows = viewableItems.flatMap(({ index }) => index ?? [])
    seenAt = new Map(rows.map(row => [row, seenAt.get(row) ?? Date.now() + TIME_TO_SEE]))
    check()
  }
}
