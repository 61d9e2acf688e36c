import { currentPath } from './currentPath'
import { routePatterns } from './routePatterns'

export interface PathData {
  name: string
  screen?: string
  /** The parameters in the path, and the query string as `query` if there is one. */
  params: Record<string, string>
}

/** The route that a path opens in the classic stack, or null. */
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
