import type { PromotedLink } from '@/core/data/types'
import { settings } from '@/settings'

/** Such a page of the newsroom's own making stands only on the site. */
export const isPathCustomPage = (path: string) => /page\/[A-Za-z0-9]*$/.test(path)

/** The in-app path that a promoted link opens. A commercial link's address matches no screen. */
export function getPromotedLinkTarget({ type, path }: Pick<PromotedLink, 'type' | 'path'>) {
  if (!path || type !== 'NON_COMMERCIAL') return path ?? undefined
  return isPathCustomPage(path)
    ? `/internal-webview?url=${settings.PUBLIC_LORVANTA_HOST}/${path}`
    : `/${path}`
}
