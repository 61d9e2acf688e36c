import type { ViewabilityConfig } from 'react-native'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { BandSignal } from '@/tracking/impressions/ScrollTracking'

interface ViewableReport {
  viewableItems: { index: number | null }[]
}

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
  const tell = ({ viewableItems }: ViewableReport, covered: typeof bands) => {
    for (const { index } of viewableItems) {
      if (index === null) continue
      for (const band of covered) {
        const signal: BandSignal = { index, ...band }
        dispatcher.dispatchSimilar(`${list}-scroll-track-${index}-position`, signal)
      }
    }
  }
  const rules = bands.map(band => ({
    viewabilityConfig: configOf({ viewAreaCoveragePercentThreshold: band.max }),
    onViewableItemsChanged: (report: ViewableReport) => tell(report, [band]),
  }))
  // The recycling list compares fractions of points and so misses some of the whole rows.
  const wholeRows = {
    viewabilityConfig: configOf({ itemVisiblePercentThreshold: 99.9 }),
    onViewableItemsChanged: (report: ViewableReport) => tell(report, bands),
  }
  return [...rules, wholeRows]
}

const configOf = (threshold: ViewabilityConfig): ViewabilityConfig => ({
  ...threshold,
  minimumViewTime: 500,
  waitForInteraction: false,
})
