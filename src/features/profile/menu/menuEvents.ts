import { EventTypes, MenuLabel } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import type { MenuEntry } from './menuEntries'

export const clickEvent = ({ name, label, redDot, tracker }: MenuEntry<string>): TrackingPart => ({
  name: tracker?.clickEventName ?? EventTypes.CLICK_MENU,
  context: {
    menu_name: name.toLowerCase(),
    menu_label: label === 'NEW' ? MenuLabel.NEW : MenuLabel.NO_LABEL,
    red_dot: redDot ? 'yes' : 'no',
    ...tracker?.context,
  },
})

type Report<Item> = { viewableItems: { item: Item }[] }

/** Sends a tracking event for each row when it is first visible. Rows without an entry send none. */
export function createRowReporter<Item>(
  trackEvent: (event: TrackingPart) => void,
  entryOf: (item: Item) => Pick<MenuEntry, 'name' | 'tracker'> | undefined,
) {
  const seen = new Set<string>()
  return ({ viewableItems }: Report<Item>) => {
    for (const { item } of viewableItems) {
      const entry = entryOf(item)
      if (!entry || seen.has(entry.name)) continue
      seen.add(entry.name)
      trackEvent({
        name: EventTypes.SCROLL_VIEW_MENU,
        context: { menu_name: entry.name.toLowerCase(), ...entry.tracker?.context },
      })
    }
  }
}
