import { EventTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import type { MenuEntry, MenuSectionItem } from './MenuSectionItem'

export const clickEvent = ({ name, label, redDot, tracker }: MenuEntry): TrackingPart => ({
  name: tracker?.clickEventName ?? EventTypes.CLICK_MENU,
  context: {
    menu_name: name.toLowerCase(),
    menu_label: label === 'NEW' ? 'baru' : 'non_label',
    red_dot: redDot ? 'yes' : 'no',
    ...tracker?.context,
  },
})

interface Report {
  viewableItems: { item: MenuSectionItem }[]
}

/** Tells of each plain row once, when the reader first sees it. */
export function createRowReporter(trackEvent: (event: TrackingPart) => void) {
  const seen = new Set<string>()
  return ({ viewableItems }: Report) => {
    for (const { item } of viewableItems) {
      if (item.type !== 'menu-section-item' || seen.has(item.value.name)) continue
      const { name, tracker } = item.value
      seen.add(name)
      trackEvent({
        name: EventTypes.SCROLL_VIEW_MENU,
        context: { menu_name: name.toLowerCase(), ...tracker?.context },
      })
    }
  }
}
