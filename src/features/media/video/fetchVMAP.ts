/**
 * The schedule of a video's ads, with the page's targeting on every ad that it names. Another kind
 * of document is left to the player, by its address. Without an answer there are no ads.
 */
export async function fetchVMAP(adTagUrl: string, custParams?: ReadonlyMap<string, unknown>) {
  const lateness = new AbortController()
  const timer = setTimeout(() => lateness.abort(), PATIENCE)
  try {
    const reply = await fetch(adTagUrl, { signal: lateness.signal })
    if (!reply.ok) return undefined
    const document = await reply.text()
    return /<(\w+:)?VMAP[\s>]/.test(document) ? withTargeting(document, custParams) : adTagUrl
  } catch {
    return undefined
  } finally {
    clearTimeout(timer)
  }
}

/** The reader has pressed play and is waiting. */
const PATIENCE = 3000

const adTag = /(<(?:\w+:)?AdTagURI[^>]*>)\s*(<!\[CDATA\[)?\s*([^\s<]+?)\s*(\]\]>)?\s*(?=<\/)/g

function withTargeting(document: string, custParams?: ReadonlyMap<string, unknown>) {
  if (!custParams?.size) return document
  // A query within a query; the members of a list stand between commas.
  const pairs = [...custParams].map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
  const targeting = encodeURIComponent(pairs.join('&'))
  return document.replace(adTag, (_all, tag: string, open = '', address: string, close = '') => {
    const and = open ? '&' : '&amp;'
    const mark = address.includes('?') ? and : '?'
    return `${tag}${open}${address}${mark}cust_params=${targeting}${close}`
  })
}
