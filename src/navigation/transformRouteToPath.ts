import { routePatterns } from './routePatterns'

interface NamedRoute {
  name: string
  screen?: string
  params?: Record<string, unknown>
}

/** The path of a route on the web site, without a query. */
export function transformRouteToPath(route: NamedRoute): string | undefined {
  const row = routePatterns.find(
    ({ name, screen }) =>
      name === route.name && (route.screen === undefined || screen === route.screen),
  )
  return row?.pattern.build(route.params)
}
