import { useEffect, useEffectEvent } from 'react'
import type { AdBannerProps } from './types'

export * from './types'

/** There are no ads in the browser, so every slot closes. */
export function AdBanner({ onFailed }: AdBannerProps) {
  const fail = useEffectEvent(onFailed)
  useEffect(() => fail(), [])
  return null
}
