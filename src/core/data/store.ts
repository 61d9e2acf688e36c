import { useEffect, useRef, useState } from 'react'
import { keyValues } from '@/platform/keyValues'

export const FetchPolicy = {
  CACHE_FIRST: 'cache-first',
  CACHE_AND_NETWORK: 'cache-and-network',
  NETWORK_ONLY: 'network-only',
} as const

export const Header = {
  ContentType: { JSON: 'application/json', TEXT: 'text/plain' },
} as const

/** The stored text, or an empty one if there is none. */
export function getString(key: string): string {
  try {
    return keyValues.get(key) ?? ''
  } catch {
    return ''
  }
}

export function setString(key: string, value: string) {
  keyValues.set(key, value)
}

/** Reads a value that `setMap` has stored. Null if there is none, or if it can't be parsed. */
export function getMap<Value = unknown>(key: string): Value | null {
  const text = getString(key)
  if (!text) return null
  try {
    // A reviver makes parsing several times slower, and most values contain no `Map`.
    return JSON.parse(text, text.includes('"dataType"') ? restoreMap : undefined) as Value
  } catch {
    return null
  }
}

/**
 * Stores a value as JSON from which `getMap` restores each `Map`. Returns false if the value is falsy or can't be
 * stored.
 */
export function setMap(key: string, value: unknown): boolean {
  if (!value) return false
  try {
    keyValues.set(key, JSON.stringify(value, serializeMap))
    return true
  } catch {
    return false
  }
}

export function removeItem(key: string): false | undefined {
  try {
    keyValues.remove(key)
  } catch {
    return false
  }
}

/** The stored text, or null if there is none or it is empty. Rejects if the text can't be read. */
export function getItemFromStorage(key: string): Promise<string | null> {
  try {
    return Promise.resolve(keyValues.get(key) || null)
  } catch {
    return Promise.reject(new Error(''))
  }
}

type Next<Value> = Value | null | ((latest: Value | null) => Value | null)

/** A state that is also stored under a key. A stored value that is falsy counts as none. */
export function useLocalStorage<Value>(
  key: string,
  { initialValue, skip }: { initialValue?: Value; skip?: boolean } = {},
): [Value | null, (next: Next<Value>) => void] {
  const [value, setValue] = useState<Value | null>(null)
  const latest = useRef<Value | null>(null)
  const latestKey = useRef(key)

  const update = (next: Value | null) => {
    latest.current = next
    setValue(next)
  }

  useEffect(() => {
    latestKey.current = key
  }, [key])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is read once, when the component mounts
  useEffect(() => {
    if (!skip) update(readJSON<Value>(key) || initialValue || null)
  }, [])

  const set = (next: Next<Value>) => {
    try {
      update(
        typeof next === 'function'
          ? (next as (value: Value | null) => Value)(latest.current)
          : next,
      )
      keyValues.set(latestKey.current, JSON.stringify(latest.current))
    } catch {
      // If the value can't be stored, the component still has it, but it is lost at the next start of the app.
    }
  }
  return [value, set]
}

function readJSON<Value>(key: string): Value | null {
  try {
    return JSON.parse(getString(key)) as Value
  } catch {
    return null
  }
}

function serializeMap(_key: string, value: unknown) {
  return value instanceof Map ? { dataType: 'Map', value: [...value] } : value
}

function restoreMap(_key: string, value: unknown) {
  const isMap =
    typeof value === 'object' && value !== null && 'dataType' in value && value.dataType === 'Map'
  return isMap ? new Map((value as unknown as { value: [unknown, unknown][] }).value) : value
}
