import { encodeComponent } from '@/core/encodeComponent'
import { getWebsiteOnlyPath, removeWebsiteOnlyParts } from '@/core/resolveAddress'
import { settings } from '@/settings'
import { redirected } from './redirects'

/**
 * Returns the path by which the app finds the screen for `path`. Follows redirects of old paths, and turns a page that
 * exists only on the web site into the path of a web view.
 */
export function currentPath(path: string) {
  const [pathname, ...query] = removeWebsiteOnlyParts(path).split(/(?=\?)/)
  const name = pathname.replace(/^\/+|\/+$/g, '')
  // The web site's search has the keyword in its query.
  const words = name === 'search' && new URLSearchParams(query.join('')).get('keyword')?.trim()
  if (words) return `/search/${encodeComponent(words)}`
  const target = redirected(name)
  return inWebView([target === name ? pathname : `/${target}`, ...query].join(''))
}

function inWebView(path: string) {
  const page = getWebsiteOnlyPath(path)
  if (!page) return path
  // Promotion pages have a version for the app.
  const form = page.startsWith('promo/')
    ? page.replace(/[?#].*/s, '').replace(/(?:\/app)?\/?$/, '/app')
    : page
  return `/internal-webview?url=${encodeComponent(`${settings.PUBLIC_LORVANTA_HOST}/${form}`)}`
}
