import { useEffectEvent, useLayoutEffect } from 'react'
import type { AdBannerProps } from './types'

/** For builds without ads. Calls `onFailed` at once, so that the caller removes the space for the ad. */
export function NoAd({ onFailed }: AdBannerProps) {
  const fail = useEffectEvent(onFailed)
  // In a layout effect, before the first paint. Otherwise the space would be visible for a moment.
  useLayoutEffect(() => fail(), [])
  return null
}
