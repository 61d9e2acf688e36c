import { useEffectEvent, useLayoutEffect } from 'react'
import type { AdBannerProps } from './types'

/** Closes its slot. */
export function NoAd({ onFailed }: AdBannerProps) {
  const fail = useEffectEvent(onFailed)
  // Before anything is drawn, or the slot would be seen closing.
  useLayoutEffect(() => fail(), [])
  return null
}
