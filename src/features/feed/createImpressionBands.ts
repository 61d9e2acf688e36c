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
 * Tells the cards of a list how much of the display each visible row covers: one signal for every
 * ten per cent, to whatever listens at the row under `list`. A row shown whole is in every band.
 */
export function createImpressionBands(dispatcher: Dispatcher, list: string) {
  const rule = (threshold: ViewabilityConfig, covered: typeof bands) => ({
    // The list would wait by itself, but with a timer for every rule at every frame of a scroll.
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
    // The recycling list compares fractions of points and so misses some of the whole rows.
    rule({ itemVisiblePercentThreshold: 99.9 }, bands),
  ]
}

/** Takes a list's reports, and after each names the rows that have stayed in view long enough. */
function onceSeen(tell: (index: number) => void) {
  let seenAt = new Map<number, number>()
  let isWaiting = false

  const check = () => {
    const now = Date.now()
    const waits = [...seenAt].flatMap(([index, time]) => {
      if (time > now) return time - now
      tell(index)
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
