import type { LinkingOptions } from '@react-navigation/native'
import type { StackRoutes } from '@/navigation/routes'
import { transformRouteToPath } from '@/navigation/transformRouteToPath'
import { withQuery } from '@/navigation/withQuery'

interface ShownRoute {
  name: string
  params?: object
  state?: { index?: number; routes: { name: string }[] }
}

/**
 * Gives each screen an address in the browser, which also makes the browser's back button work. Incoming links aren't
 * handled here, but by `usePendingPath`.
 */
export const classicLinking: LinkingOptions<StackRoutes> = {
  prefixes: [],
  getInitialURL: () => null,
  subscribe: () => () => {},
  getStateFromPath: () => undefined,
  getPathFromState({ routes }) {
    const paths = (routes as ShownRoute[]).map(getPath)
    return paths.findLast(path => path !== undefined) ?? '/'
  },
}

function getPath({ name, params = {}, state }: ShownRoute) {
  const screen = state?.routes[state.index ?? 0]?.name
  const path = transformRouteToPath({ name, screen, params: { ...params } })
  return path && withQuery(path, params)
}
