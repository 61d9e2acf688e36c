import { EventTypes } from '@/tracking/constants'
import type { VisibilitySignal } from '@/tracking/impressions/ScrollTracking'
import type { Tracking } from '@/tracking/layer'
import type { CategoryShortcut } from './categoryShortcuts'

interface Tile {
  item: CategoryShortcut
  index: number | null
  isViewable: boolean
}

/** The index of the feed's row that must be visible before the impressions of the tiles are sent. */
export const TRACKED_ROW = 2

/**
 * Sends the impression events of the tiles that become visible in a horizontal list. The events are pending until the
 * feed's row at `TRACKED_ROW` is visible, which isn't the row of that list.
 */
export class TileImpressions {
  private isInView = false
  private readonly pending: Tile[] = []

  constructor(private readonly trackEvent: Tracking['trackEvent']) {}

  readonly onVisibilitySignal = ({ index, min, max }: Partial<VisibilitySignal> = {}) => {
    this.isInView = index === TRACKED_ROW && min !== undefined && max !== undefined && max >= 10
    if (this.isInView) this.pending.splice(0).forEach(this.send)
  }

  readonly onViewableItemsChanged = ({ changed }: { changed: Tile[] }) => {
    const shown = changed.filter(tile => tile.isViewable)
    if (this.isInView) shown.forEach(this.send)
    else this.pending.push(...shown)
  }

  private readonly send = ({ item, index }: Tile) =>
    this.trackEvent({
      name: EventTypes.SCROLL_VIEW_CATEGORY,
      context: { menu_name: item.label.toLowerCase(), object_position: (index ?? 0) + 1 },
    })
}
