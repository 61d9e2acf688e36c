import { encodeComponent } from '@/core/encodeComponent'
import { getPageOfSite, withoutWebForms } from '@/core/resolveAddress'
import { settings } from '@/settings'
import { redirected } from './redirects'

/**
 * Every path comes through here before its screen is looked up: old ones lead to where their content
 * is now, and pages that only the site has to the app's web view.
 */
export function currentPath(path: string) {
  const [pathname, ...query] = withoutWebForms(path).split(/(?=\?)/)
  const name = pathname.replace(/^\/+|\/+$/g, '')
  // The site's search has its words in the query.
  const words = name === 'search' && new URLSearchParams(query.join('')).get('keyword')?.trim()
  if (words) return `/search/${encodeComponent(words)}`
  const target = redirected(name)
  return inWebView([target === name ? pathname : `/${target}`, ...query].join(''))
}

function inWebView(path: string) {
  const page = getPageOfSite(path)
  if (!page) return path
  // Promotions have a form of their own for the app.
  const form = page.startsWith('promo/')
    ? page.replace(/[?#].*/s, '').replace(/(?:\/app)?\/?$/, '/app')
    : page
  return `/internal-webview?url=${encodeComponent(`${settings.PUBLIC_LORVANTA_HOST}/${form}`)}`
}
