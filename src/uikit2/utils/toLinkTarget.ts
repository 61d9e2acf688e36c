import { encodeComponent } from '@/core/encodeComponent'
import { settings } from '@/settings'

const host = settings.OWN_WEB_HOST.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
const ownSite = new RegExp(`^https?://(?:www\\.)?(?:m\\.)?${host}/`)

/**
 * The in-app path that opens a web address: the page itself for the own site, else one of the two
 * web views. An address of any other kind has none, so that a text from outside can't run anything.
 */
export function toLinkTarget(href: string | null | undefined): string | undefined {
  if (!href) return undefined
  if (/^\/(?!\/)/.test(href)) return href
  const own = ownSite.exec(href)
  if (own) {
    const path = href.slice(own[0].length)
    return path.startsWith('page/')
      ? `/internal-webview?url=${encodeComponent(href)}?lrvsource=app`
      : `/${path}`
  }
  return /^https?:\/\/[^/\s]/i.test(href) ? `/browser?url=${encodeComponent(href)}` : undefined
}
