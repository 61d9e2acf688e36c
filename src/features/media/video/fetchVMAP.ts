import { fetchWithDeadline } from '@/core/data/withDeadline'

/**
 * Returns the schedule of a video's ads (VMAP), with the page's targeting added to each ad tag. If the response isn't a
 * VMAP document, returns `adTagUrl`, which the player then loads itself. Undefined if the request fails: the video has
 * no ads then.
 */
export async function fetchVMAP(adTagUrl: string, custParams?: ReadonlyMap<string, unknown>) {
  try {
    const response = await fetchWithDeadline(adTagUrl, {}, TIMEOUT)
    if (!response.ok) return undefined
    const document = await response.text()
    // A response that was cut off has no closing tag.
    return /<\/(\w+:)?VMAP\s*>/.test(document) ? withTargeting(document, custParams) : adTagUrl
  } catch {
    return undefined
  }
}

/** Short, because the reader has pressed play and is waiting. */
const TIMEOUT = 3000

const adTag = /(<(?:\w+:)?AdTagURI[^>]*>)\s*(<!\[CDATA\[)?\s*([^\s<]+?)\s*(\]\]>)?\s*(?=<\/)/g

function withTargeting(document: string, custParams?: ReadonlyMap<string, unknown>) {
  if (!custParams?.size) return document
  // The pairs are encoded twice, because they are a query inside a query parameter. A list's values are separated by
  // commas.
  const pairs = [...custParams].map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
  const targeting = encodeURIComponent(pairs.join('&'))
  return document.replace(adTag, (_all, tag: string, open = '', url: string, close = '') => {
    const ampersand = open ? '&' : '&amp;'
    const separator = url.includes('?') ? ampersand : '?'
    return `${tag}${open}${url}${separator}cust_params=${targeting}${close}`
  })
}
