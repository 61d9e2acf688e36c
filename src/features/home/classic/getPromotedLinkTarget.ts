import type { PromotedLink } from '@/core/data/types'
import { settings } from '@/settings'

/** The in-app path that a promoted link opens. A commercial link's address matches no screen. */
export function getPromotedLinkTarget({ type, path }: Pick<PromotedLink, 'type' | 'path'>) {
  if (!path || type !== 'NON_COMMERCIAL') return path ?? undefined
  if (!isPathCustomPage(path)) return `/${path}`
  return `/internal-webview?url=${settings.PUBLIC_LORVANTA_HOST}/${path}`
}

/** Pages that exist only on the web site. */
export const isPathCustomPage = (path: string) => /page\/[a-z\d]*$/i.test(path)
