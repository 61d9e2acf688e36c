import { type PathPattern, pathPattern } from './pathPattern'
import { classicPaths, isPath, type Paths } from './paths'

export interface RoutePattern {
  pattern: PathPattern
  name: string
  /** The screen to open inside a route that is a navigator. */
  screen?: string
}

/** The classic interface's route for each path. The first match is used. */
export const routePatterns = Object.entries<Paths>(classicPaths).flatMap(([name, paths]) =>
  isPath(paths)
    ? rows(paths, name)
    : Object.entries(paths).flatMap(([screen, path]) => rows(path, name, screen)),
)

function rows(paths: string | readonly string[], name: string, screen?: string): RoutePattern[] {
  return [paths].flat().map(path => ({ pattern: pathPattern(path), name, screen }))
}
