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

/** The stored text, or the empty text when there is none. */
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

/** Reads a value whose maps were kept by `setMap`; null when nothing readable is stored. */
export function getMap<Value = unknown>(key: string): Value | null {
  const text = getString(key)
  if (!text) return null
  try {
    // Most values hold no map, and looking at each member takes several times as long.
    return JSON.parse(text, text.includes('"dataType"') ? restoreMap : undefined) as Value
  } catch {
    return null
  }
}

/** Writes a value so that its maps stay maps. An empty value writes nothing and gives false. */
export function setMap(key: string, value: unknown): boolean {
  if (!value) return false
  try {
    keyValues.set(key, JSON.stringify(value, keepMap))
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

/** For callers in promise style: the text as it is at the time of the call, or null. */
export function getItemFromStorage(key: string): Promise<string | null> {
  try {
    return Promise.resolve(keyValues.get(key) || null)
  } catch {
    return Promise.reject(new Error(''))
  }
}

type Next<Value> = Value | null | ((held: Value | null) => Value | null)

/** Binds a key to a component's state. A stored value that is false, 0 or empty counts as none. */
export function useLocalStorage<Value>(
  key: string,
  { initialValue, skip }: { initialValue?: Value; skip?: boolean } = {},
): [Value | null, (next: Next<Value>) => void] {
  const [value, setValue] = useState<Value | null>(null)
  const held = useRef<Value | null>(null)
  const latestKey = useRef(key)

  const hold = (next: Value | null) => {
    held.current = next
    setValue(next)
  }

  useEffect(() => {
    latestKey.current = key
  }, [key])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is read once, when the component mounts
  useEffect(() => {
    if (!skip) hold(readJSON<Value>(key) || initialValue || null)
  }, [])

  const set = (next: Next<Value>) => {
    try {
      hold(
        typeof next === 'function' ? (next as (held: Value | null) => Value)(held.current) : next,
      )
      keyValues.set(latestKey.current, JSON.stringify(held.current))
    } catch {
      // The component keeps its value; only the next start won't know it.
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

function keepMap(_key: string, value: unknown) {
  return value instanceof Map ? { dataType: 'Map', value: [...value] } : value
}

function restoreMap(_key: string, value: unknown) {
  const isMap =
    typeof value === 'object' && value !== null && 'dataType' in value && value.dataType === 'Map'
  return isMap ? new Map((value as unknown as { value: [unknown, unknown][] }).value) : value
}
