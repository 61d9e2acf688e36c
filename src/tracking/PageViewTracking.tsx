import { useEffect, useEffectEvent } from 'react'
import { type TrackingPart, useTracking } from './layer'

interface Props {
  /** A value of `PageTypes`. */
  page: string
  context?: TrackingPart['context']
}

/**
 * Sends a page view when it mounts, for pages that know their `context` only after loading. It sends another one for a
 * new `page`, but not for a new `context`: for that, give the element a `key`.
 */
export function PageViewTracking({ page, context }: Props) {
  const { trackEvent } = useTracking()
  const send = useEffectEvent((currentPage: string) => trackEvent({ page: currentPage, context }))
  useEffect(() => send(page), [page])
  return null
}
