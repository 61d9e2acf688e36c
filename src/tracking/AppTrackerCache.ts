import { getItemFromStorage, removeItem, setString } from '@/core/data/store'
import type { TrackerCache } from './Tracker'

const ONE_YEAR = 31536000

/** Stores each value together with the time when it expires. */
export class AppTrackerCache implements TrackerCache {
  async getItem(key: string) {
    const expiresAt = await getItemFromStorage(expiryOf(key))
    if (expiresAt && Number(expiresAt) < Date.now()) {
      remove(key)
      return null
    }
    return getItemFromStorage(key)
  }

  async setItem(key: string, value: string | null | undefined, lifetime = ONE_YEAR) {
    if (!value) return remove(key)
    try {
      setString(key, value)
      setString(expiryOf(key), String(Date.now() + lifetime * 1000))
      return true
    } catch {
      return false
    }
  }
}

const expiryOf = (key: string) => `${key}-expired`

const remove = (key: string) =>
  [removeItem(key), removeItem(expiryOf(key))].every(done => done !== false)
