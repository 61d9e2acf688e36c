import { fetchInTime } from '@/core/data/withDeadline'

/**
 * The schedule of a video's ads, with the page's targeting on every ad that it names. Another kind
 * of document is left to the player, by its address. Without an answer there are no ads.
 */
export async function fetchVMAP(adTagUrl: string, custParams?: ReadonlyMap<string, unknown>) {
  try {
    const reply = await fetchInTime(adTagUrl, {}, PATIENCE)
    if (!reply.ok) return undefined
    const document = await reply.text()
    // One that broke off on its way to a phone has no end.
    return /<\/(\w+:)?VMAP\s*>/.test(document) ? withTargeting(document, custParams) : adTagUrl
  } catch {
    return undefined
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
