import { EventTypes } from '@/tracking/constants'
import type { BandSignal } from '@/tracking/impressions/ScrollTracking'
import type { Tracking } from '@/tracking/layer'
import type { CategoryShortcut } from './categoryShortcuts'

interface Tile {
  item: CategoryShortcut
  index: number | null
  isViewable: boolean
}

/** The feed row whose coming into view counts for the strip. */
export const TRACKED_ROW = 2

/** Sends the tiles that come into view in the strip, but holds them until the strip itself is seen. */
export class TileImpressions {
  private isInView = false
  private readonly pending: Tile[] = []

  constructor(private readonly trackEvent: Tracking['trackEvent']) {}

  readonly onBand = ({ index, min, max }: Partial<BandSignal> = {}) => {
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
