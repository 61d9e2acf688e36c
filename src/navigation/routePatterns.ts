import { type PathPattern, pathPattern } from './pathPattern'
import { classicPaths, isPath, type Paths } from './paths'

export interface RoutePattern {
  pattern: PathPattern
  name: string
  /** The tab to open, for routes that are navigators themselves. */
  screen?: string
}

/** What every path of the own site opens in the classic interface. The first row that matches wins. */
export const routePatterns = Object.entries<Paths>(classicPaths).flatMap(([name, paths]) =>
  isPath(paths)
    ? rows(paths, name)
    : Object.entries(paths).flatMap(([screen, path]) => rows(path, name, screen)),
)

function rows(paths: string | readonly string[], name: string, screen?: string): RoutePattern[] {
  return [paths].flat().map(path => ({ pattern: pathPattern(path), name, screen }))
}
