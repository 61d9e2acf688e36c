import { useEffect, useEffectEvent } from 'react'
import { type TrackingPart, useTracking } from './layer'

interface Props {
  /** A value of `PageTypes`. */
  page: string
  context?: TrackingPart['context']
}

/**
 * Sends a page view once it is drawn, for a page that learns its context only after it has opened.
 * Another `page` sends another one; for another `context` give the element a `key`.
 */
export function PageViewTracking({ page, context }: Props) {
  const { trackEvent } = useTracking()
  const send = useEffectEvent((shown: string) => trackEvent({ page: shown, context }))
  useEffect(() => send(page), [page])
  return null
}
