import type { ReactElement } from 'react'
import { EventTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'

/** One row of the classic menu. */
export interface LegacyMenuItem {
  qaTag?: string
  name: string
  icon?: { name: string; redDot?: boolean }
  path?: string
  /** A badge at the right end. */
  label?: string
  trackingData?: { click?: string; context?: Record<string, unknown> }
  showSeparator?: boolean
  onClick?: () => void
  /** Drawn in place of a plain row. */
  element?: ReactElement
}

export const clickEvent = ({ name, label, icon, trackingData }: LegacyMenuItem): TrackingPart => ({
  name: trackingData?.click ?? EventTypes.CLICK_MENU,
  context: {
    menu_name: name.toLowerCase(),
    menu_label: label ? 'baru' : 'non_label',
    red_dot: icon?.redDot ? 'yes' : 'no',
    ...trackingData?.context,
  },
})

/** Tells of each row once, when the reader first sees it. */
export function createRowReporter(trackEvent: (event: TrackingPart) => void) {
  const seen = new Set<string>()
  return ({ viewableItems }: { viewableItems: { item: LegacyMenuItem }[] }) => {
    for (const { item } of viewableItems) {
      if (seen.has(item.name)) continue
      seen.add(item.name)
      trackEvent({
        name: EventTypes.SCROLL_VIEW_MENU,
        context: { menu_name: item.name.toLowerCase(), ...item.trackingData?.context },
      })
    }
  }
}
