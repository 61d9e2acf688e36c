import { encodeComponent } from '@/core/encodeComponent'

interface Segment {
  /** The text of a segment that isn't a parameter. */
  literal?: string
  key: string
  words?: string[]
  optional: boolean
}

export interface PathPattern {
  /** The parameters of a path that matches the whole pattern, or null. */
  match: (path: string) => Record<string, string> | null
  /** The path with these parameters. Undefined if a required one is missing or a value isn't allowed. */
  build: (params?: Record<string, unknown>) => string | undefined
}

/**
 * Supports `/literal/:name`, `:name(one|other)`, `(one|other)` without a name (its value has the key "0"), and a
 * question mark after an optional segment.
 */
export function pathPattern(pattern: string): PathPattern {
  const segments = pattern.split('/').filter(Boolean).map(readSegment)
  const source = segments.map(({ literal, words, optional }) => {
    const value = literal ?? `(${words?.join('|') ?? '[^/?#]+'})`
    return optional ? `(?:/${value})?` : `/${value}`
  })
  const whole = new RegExp(`^${source.join('')}/?$`, 'i')
  const parameters = segments.filter(({ literal }) => literal === undefined)

  return {
    match(path) {
      const found = whole.exec(path === '//' ? '/' : path)
      if (!found) return null
      const values = parameters.map(({ key }, index) => [key, found[index + 1]] as const)
      return Object.fromEntries(
        values
          .filter(([, value]) => value !== undefined)
          .map(([key, value]) => [key, decode(value)]),
      )
    },
    build(params = {}) {
      let path = ''
      for (const { literal, key, words, optional } of segments) {
        const value = literal ?? params[key]
        if (value === undefined || value === null || value === '') {
          if (optional) continue
          return undefined
        }
        if (words && !words.includes(String(value))) return undefined
        path += `/${encodeComponent(String(value))}`
      }
      return path || '/'
    },
  }
}

function readSegment(text: string): Segment {
  const [, name, words, optional] = /^(?::(\w+))?(?:\((.+)\))?(\?)?$/.exec(text) ?? []
  if (!name && !words) return { literal: text, key: text, optional: false }
  return { key: name ?? '0', words: words?.split('|'), optional: optional === '?' }
}

/** Decodes the value of a parameter. Returns it unchanged if it contains an invalid "%". */
function decode(value: string) {
  try {
    return decodeURIComponent(value)
  } catch {
    return value
  }
}
