import { getMap, setMap } from '@/core/data/store'

const STORAGE_KEY = 'snap-composer'

/** Remembers which items of every snap the reader has seen. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know the holder by its name
export class SnapComposer {
  private static viewedSnaps = new Map<string, unknown>()

  static delAllViewableSnapItem() {
    SnapComposer.viewedSnaps = new Map()
    setMap(STORAGE_KEY, SnapComposer.viewedSnaps)
  }

  static async loadViewableSnapItemFromStorage() {
    const stored = getMap<Map<string, unknown>>(STORAGE_KEY)
    if (!stored) return false
    SnapComposer.viewedSnaps = stored
    return true
  }
}
