import { isLorvantaPageUrl, isLorvantaUrl } from '@/shell/sharedUtils'

/** The app path that shows what a link in a story leads to. */
export function getLinkTarget(address: string) {
  // Half an emoji, as a text cut by its length can end in, has no encoded form.
  const href = address.replace(/[\ud800-\udfff]/gu, '')
  const ownSite = isLorvantaUrl(href)
  if (!ownSite) return `/browser?url=${encodeURIComponent(href)}`
  if (isLorvantaPageUrl(href)) {
    return `/internal-webview?url=${encodeURIComponent(href)}?lrvsource=app`
  }
  return href.replace(ownSite, '/')
}
