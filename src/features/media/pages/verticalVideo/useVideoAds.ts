import { useEffect, useRef, useState } from 'react'
import { type LoadedNativeAd, loadNativeAd } from '@/platform/ads'
import { AdName } from '@/tracking/ads/getAdConfig'
import { useCheckAdsEligibility } from '@/tracking/ads/useCheckAdsEligibility'

export interface VerticalVideoAdSlot {
  /** The ad is shown before the video with this index. */
  position: number
  adUnit: string
  targetingArguments: Record<string, string>
}

const positions = [2, 5, 7, 9, 11]
const requests = positions.map((_, index) => ({
  adName: AdName.VIDEO_STORY_NATIVE,
  targetionAdsPosition: index + 1,
}))

/** An ad is requested this many videos before its position. */
const VIDEOS_AHEAD = 3

export function useVideoAdSlots(): VerticalVideoAdSlot[] {
  return useCheckAdsEligibility(requests).flatMap(({ adConfig, isEligible }, index) =>
    adConfig && isEligible
      ? {
          position: positions[index],
          adUnit: adConfig.adUnitID,
          targetingArguments: { position: String(index + 1) },
        }
      : [],
  )
}

/**
 * The ads that have loaded in time, by position. One that loads after the reader has passed its position is left out,
 * because it would shift the current page.
 */
export function useLoadedAds(slots: VerticalVideoAdSlot[], videoIndex: number) {
  const [ads, setAds] = useState<ReadonlyMap<number, LoadedNativeAd>>(new Map())
  const adRequests = useRef(new Map<number, Promise<LoadedNativeAd | null>>())
  const currentIndex = useRef(videoIndex)

  useEffect(() => {
    currentIndex.current = videoIndex
    for (const { position, adUnit, targetingArguments } of slots) {
      const isDue = videoIndex < position && position <= videoIndex + VIDEOS_AHEAD
      if (!isDue || adRequests.current.has(position)) continue
      const request = loadNativeAd({ adUnitID: adUnit, targeting: targetingArguments })
      adRequests.current.set(position, request)
      request.then(ad => {
        if (ad && currentIndex.current < position)
          setAds(loaded => new Map(loaded).set(position, ad))
      })
    }
  }, [slots, videoIndex])

  useEffect(() => {
    const requested = adRequests.current
    return () => {
      for (const request of requested.values()) request.then(ad => ad?.destroy())
    }
  }, [])
  return ads
}
