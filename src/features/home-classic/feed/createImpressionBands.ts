import type { ViewabilityConfig } from 'react-native'
import type { Dispatcher } from '@/tracking/Dispatcher'
import type { BandSignal } from '@/tracking/impressions/ScrollTracking'

interface ViewableReport {
  viewableItems: { index: number | null }[]
}

const BAND_COUNT = 10

/**
 * Tells the cards of a list how much of the display each visible row covers: one signal for every
 * ten per cent, to whatever listens at the row under `list`. A row shown whole is in every band.
 */
export function createImpressionBands(dispatcher: Dispatcher, list: string) {
  return Array.from({ length: BAND_COUNT }, (_, band) => {
    const min = band * 10
    const max = min + 10
    const viewabilityConfig: ViewabilityConfig = {
      viewAreaCoveragePercentThreshold: max,
      minimumViewTime: 500,
      waitForInteraction: false,
    }
    const onViewableItemsChanged = ({ viewableItems }: ViewableReport) => {
      for (const { index } of viewableItems) {
        if (index === null) continue
        const signal: BandSignal = { index, min, max }
        dispatcher.dispatchSimilar(`${list}-scroll-track-${index}-position`, signal)
      }
    }
    return { viewabilityConfig, onViewableItemsChanged }
  })
}
