import type { PromotedLink } from '@/core/data/types'

/** The in-app path that a promoted link opens. A commercial link's address matches no screen. */
export const getPromotedLinkTarget = ({ type, path }: Pick<PromotedLink, 'type' | 'path'>) =>
  path && type === 'NON_COMMERCIAL' ? `/${path}` : (path ?? undefined)
