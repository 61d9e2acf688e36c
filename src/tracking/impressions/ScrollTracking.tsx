import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react'
import { EventTypes } from '../constants'
import { useDispatcher } from '../Dispatcher'
import { useTracking } from '../layer'

/**
 * The impressions that a page has already sent. The page stores this map while its list is mounted, because a row loses
 * its own record when it is recycled.
 */
export type ScrollTrackHistory = Map<string, boolean>

/** A list's signal that more than `min` and up to `max` per cent of the row `index` are visible. */
export interface VisibilitySignal {
  index: number
  min?: number
  max?: number
}

export interface ScrollTrackingProps {
  /** Identifies the tracked item. A row that is recycled for another id can send another impression. */
  id: string
  /** The index of the row in its list. Without an index, an impression can only be sent on mount. */
  index?: number | null
  /** Distinguishes lists on the same screen. */
  triggerTrackKey?: string | null
  scrollType?: string
  card?: string | null
  context?: Record<string, unknown> | null
  /** For rows with several items: where the middle of this one lies in the row, in per cent. */
  itemPositionPercentage?: number
  scrollTrackHistory?: ScrollTrackHistory
  /** Sends an impression at every mount, whatever the list reports. */
  triggerTrackScrollOnMount?: boolean
  children?: ReactNode
}

/** Sends an item's impression once, when its list reports that enough of it is in view. */
export function ScrollTracking({
  id,
  index,
  triggerTrackKey,
  scrollType = EventTypes.SCROLL_VIEW_STORY,
  card,
  context,
  itemPositionPercentage,
  scrollTrackHistory,
  triggerTrackScrollOnMount,
  children,
}: ScrollTrackingProps) {
  const dispatcher = useDispatcher()
  const { trackEvent } = useTracking()
  const routeKey = use(NavigationRouteContext)?.key ?? ''
  const list = triggerTrackKey ? `${routeKey}-${triggerTrackKey}` : routeKey
  const trackKey = `${list}-scroll-track-${index ?? 0}-position-${id}`
  const ownRecord = useRef(new Map<string, boolean>())

  const trackScroll = useEffectEvent(() => {
    const record = scrollTrackHistory ?? ownRecord.current
    record.set(trackKey, true)
    trackEvent({ name: scrollType, card, context })
  })

  const scrollListener = useEffectEvent((signal?: VisibilitySignal) => {
    const record = scrollTrackHistory ?? ownRecord.current
    if (record.get(trackKey) || signal?.index !== index) return
    if (isItemVisible(signal, itemPositionPercentage)) trackScroll()
  })

  useEffect(() => {
    ownRecord.current.clear()
    if (index == null) return
    const listener = (signal?: VisibilitySignal) => scrollListener(signal)
    dispatcher.setCallback(trackKey, listener)
    return () => dispatcher.removeCallback(trackKey, listener)
  }, [dispatcher, trackKey, index])

  // Must come after the effect that clears `ownRecord`. Otherwise the list's signal would send the impression again.
  useEffect(() => {
    if (triggerTrackScrollOnMount) trackScroll()
  }, [triggerTrackScrollOnMount])

  return children
}

function isItemVisible({ min, max }: Partial<VisibilitySignal> = {}, position?: number) {
  if (min === undefined || max === undefined) return false
  return position === undefined ? max >= 50 : min < position && position <= max
}
