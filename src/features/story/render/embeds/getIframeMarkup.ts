import { escapeMarkup } from './escapeMarkup'
import { MAX_HEIGHT } from './heightScript'

type Attributes = Readonly<Record<string, unknown>>

/**
 * An iframe with the attributes that are stored in a story, except event handlers and `srcdoc`, which could run
 * scripts. Undefined if `src` isn't a web URL, because other schemes could run scripts, too.
 */
export function getIframeMarkup({ src, ...others }: Attributes): string | undefined {
  if (typeof src !== 'string' || !/^(https?:)?\/\//i.test(src)) return undefined
  // A URL that begins with "//" takes the scheme of the page around the iframe, but in a WebView that page has none.
  const address = src.startsWith('//') ? `https:${src}` : src
  const attributes = Object.entries({ src: address, ...others })
    .filter(([name, value]) => isHarmless(name) && ['string', 'number'].includes(typeof value))
    .map(([name, value]) => `${name}="${escapeMarkup(String(value))}"`)
  return `<iframe ${attributes.join(' ')} />`
}

/** The number at the start of a stored height, for example "250px". */
export function getIframeHeight({ height }: Attributes): number | undefined {
  const isReadable = typeof height === 'string' || typeof height === 'number'
  const value = isReadable ? Number.parseFloat(String(height)) : 0
  return value > 0 ? Math.min(value, MAX_HEIGHT) : undefined
}

const isHarmless = (name: string) => /^[\w:-]+$/.test(name) && !/^(on|srcdoc$)/i.test(name)
