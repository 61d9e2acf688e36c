import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react'
import { EventTypes } from '../constants'
import { useDispatcher } from '../Dispatcher'
import { useTracking } from '../layer'

/** Which impressions a page has sent, kept by the page for as long as its list lives. */
export type ScrollTrackHistory = Map<string, boolean>

/** The list at work tells that the row `index` is visible by more than `min` and up to `max` per cent. */
export interface BandSignal {
  index: number
  min?: number
  max?: number
}

export interface ScrollTrackingProps {
  /** Identifies what is tracked; another one may be sent again. */
  id: string
  /** The place in the list. Without it only the mount can send. */
  index?: number | null
  /** Keeps two lists of one screen apart. */
  triggerTrackKey?: string | null
  scrollType?: string
  card?: string | null
  context?: Record<string, unknown> | null
  /** The middle of the item within its row, for rows that hold several. */
  itemPositionPercentage?: number
  scrollTrackHistory?: ScrollTrackHistory
  /** Sends at every mount. */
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

  const scrollListener = useEffectEvent((signal?: BandSignal) => {
    const record = scrollTrackHistory ?? ownRecord.current
    if (record.get(trackKey) || signal?.index !== index) return
    if (isInBand(signal, itemPositionPercentage)) trackScroll()
  })

  useEffect(() => {
    ownRecord.current.clear()
    if (index == null) return
    const listener = (signal?: BandSignal) => scrollListener(signal)
    dispatcher.setCallback(trackKey, listener)
    return () => dispatcher.removeCallback(trackKey, listener)
  }, [dispatcher, trackKey, index])

  // After the record was emptied: the list must not send a second time.
  useEffect(() => {
    if (triggerTrackScrollOnMount) trackScroll()
  }, [triggerTrackScrollOnMount])

  return children
}

function isInBand({ min, max }: Partial<BandSignal> = {}, position?: number) {
  if (min === undefined || max === undefined) return false
  return position === undefined ? max >= 50 : min < position && position <= max
}
