import { useEffectEvent, useLayoutEffect } from 'react'
import type { AdBannerProps } from './types'

export * from './types'

/** There are no ads in the browser, so every slot closes. */
export function AdBanner({ onFailed }: AdBannerProps) {
  const fail = useEffectEvent(onFailed)
  // Before anything is drawn, or the slot would be seen closing.
  useLayoutEffect(() => fail(), [])
  return null
}
