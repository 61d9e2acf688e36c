import { convertURLToRoutePath } from './convertURLToRoutePath'

/**
 * Where a link that the newsroom has typed leads: to a path of the app, or to another site. Nothing
 * else is handed to the system, whose other schemes dial numbers and start apps.
 */
export function getLinkTarget(link: string | null): { path?: string; outsideURL?: string } {
  const url = link?.trim() ?? ''
  if (/^\/(?!\/)/.test(url)) return { path: url }
  if (!/^https?:\/\//i.test(url)) return {}
  const path = convertURLToRoutePath(url)
  return path.startsWith('/browser?') ? { outsideURL: url } : { path }
}
