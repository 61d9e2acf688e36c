import type { PromotedLink } from '@/core/data/types'
import { settings } from '@/settings'

/** Whether a path leads to a custom page, which only the website has. */
export const isPathCustomPage = (path: string) => /page\/[A-Za-z0-9]*$/.test(path)

/** What a promoted link opens: a path in the app or, for a commercial link, the complete URL in its `path`. */
export function getPromotedLinkTarget({ type, path }: Pick<PromotedLink, 'type' | 'path'>) {
  if (!path || type !== 'NON_COMMERCIAL') return path ?? undefined
  return isPathCustomPage(path)
    ? `/internal-webview?url=${settings.PUBLIC_LORVANTA_HOST}/${path}`
    : `/${path}`
}
