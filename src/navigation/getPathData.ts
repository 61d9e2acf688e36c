import { currentPath } from './currentPath'
import { routePatterns } from './routePatterns'

export interface PathData {
  name: string
  screen?: string
  /** The path's own values, and its raw query text as `query` when it has one. */
  params: Record<string, string>
}

/** What a path of the own site opens in the classic stack, or null. */
export function getPathData(path: string): PathData | null {
  const [pathname, query] = currentPath(path).split('?')
  for (const { pattern, name, screen } of routePatterns) {
    const params = pattern.match(pathname)
    if (!params) continue
    return {
      name,
      ...(screen !== undefined && { screen }),
      params: query ? { ...params, query } : params,
    }
  }
  return null
}
