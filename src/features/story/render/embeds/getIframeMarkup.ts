import { escapeMarkup } from './escapeMarkup'
import { HIGHEST } from './heightScript'

type Attributes = Readonly<Record<string, unknown>>

/**
 * A frame with the attributes that a story stores for it. Nothing when it doesn't lead to a page:
 * other addresses, handlers and inner documents are ways to run script.
 */
export function getIframeMarkup({ src, ...others }: Attributes): string | undefined {
  if (typeof src !== 'string' || !/^(https?:)?\/\//i.test(src)) return undefined
  // The page around the frame has no scheme of its own that the address could take.
  const address = src.startsWith('//') ? `https:${src}` : src
  const attributes = Object.entries({ src: address, ...others })
    .filter(([name, value]) => isHarmless(name) && ['string', 'number'].includes(typeof value))
    .map(([name, value]) => `${name}="${escapeMarkup(String(value))}"`)
  return `<iframe ${attributes.join(' ')} />`
}

/** The number that a stored height begins with, as in "250px". */
export function getIframeHeight({ height }: Attributes): number | undefined {
  const isReadable = typeof height === 'string' || typeof height === 'number'
  const value = isReadable ? Number.parseFloat(String(height)) : 0
  return value > 0 ? Math.min(value, HIGHEST) : undefined
}

const isHarmless = (name: string) => /^[\w:-]+$/.test(name) && !/^(on|srcdoc$)/i.test(name)
