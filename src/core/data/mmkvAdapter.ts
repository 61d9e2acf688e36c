import { device } from '@/platform/device'
import { keyValues } from '@/platform/keyValues'
import { getMap, removeItem, setMap } from './store'

/**
 * After an update of the app the old entries are ignored, because they may lack fields that the new version queries.
 */
export const SCHEMA_VERSION = device.appVersion
export const STORAGE_NAMESPACE = 'apollo-persist-cache-schema-version'

interface Entry {
  value: unknown
  schemaVersion: string
  /** Milliseconds since the epoch; an entry without it never expires. */
  ttl?: number
}

export interface CacheAdapter {
  setItem(key: string, value: unknown, ttl?: number): Promise<void>
  getItem<Value = unknown>(key: string): Promise<Value | null>
  removeItem(key: string): Promise<void>
  clear(): Promise<void>
  items<Value = unknown>(): Promise<Value[]>
}

/**
 * Stores entries under a namespace. The storage is synchronous: a value is written or read at the call, not when the
 * promise resolves.
 */
export function mmkvAdapter(namespace = 'persisted-cache', schemaVersion = '1'): CacheAdapter {
  const storedKeys = () => keyValues.keys().filter(key => key.startsWith(namespace))
  const read = (storedKey: string) => {
    const entry = getMap<Entry>(storedKey)
    if (!entry) return null
    if (cacheValidator(entry, schemaVersion)) return entry.value
    removeItem(storedKey)
    return null
  }
  return {
    async setItem(key, value, ttl) {
      setMap(`${namespace}-${key}`, { value, schemaVersion, ttl } satisfies Entry)
    },
    async getItem<Value>(key: string) {
      return read(`${namespace}-${key}`) as Value | null
    },
    async removeItem(key) {
      removeItem(`${namespace}-${key}`)
    },
    async clear() {
      storedKeys().forEach(removeItem)
    },
    async items<Value>() {
      return storedKeys().map(read).filter(Boolean) as Value[]
    },
  }
}

function cacheValidator({ schemaVersion, ttl }: Entry, expectedVersion: string) {
  return schemaVersion === expectedVersion && (!ttl || Date.now() <= ttl)
}
