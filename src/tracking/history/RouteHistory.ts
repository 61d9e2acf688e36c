import type { TrackingPart } from '../layer'

/** The part of the navigation state that tracking uses. */
export interface NavigationSnapshot {
  index?: number
  routes: RouteSnapshot[]
}

interface RouteSnapshot {
  key?: string
  name: string
  params?: object
  state?: NavigationSnapshot
}

export interface RouteEntry {
  key?: string
  name: string
  params?: Record<string, unknown>
  /** The name of the route whose nested navigator contains this one. */
  parentName?: string
  path: string
  /** The latest page view of its screen. */
  pageView?: TrackingPart
}

export interface NamedRoute {
  name: string
  screen?: string
  params?: Record<string, unknown>
}

/**
 * The routes from the first screen to the current one. `previousPaths` has, for each of them, the path of the screen
 * that the reader came from.
 */
export class RouteHistory {
  routes: RouteEntry[] = []
  previousPaths: (string | null)[] = []

  constructor(private readonly toPath: (route: NamedRoute) => string | undefined) {}

  record(state: NavigationSnapshot, path?: string) {
    const route = focusedRoute(state)
    if (!route) return
    // When a link starts the app, the linked page covers another page, which was never shown. That page needs an entry,
    // too.
    if (this.routes.length === 0 && state.index) this.record({ ...state, index: state.index - 1 })
    const known = this.routes.findIndex(
      other => route.key !== undefined && other.key === route.key && idOf(other) === idOf(route),
    )
    const { pageView } = this.routes[known] ?? {}
    const entry: RouteEntry = { ...route, path: path || this.pathOf(route), pageView }
    const last = this.routes.length - 1
    // If the current screen is recorded again, its previous screen is still the one before it.
    const previous = this.routes[known === last && known >= 0 ? known - 1 : last]
    const kept = known < 0 ? this.routes.length : known
    this.previousPaths = [...this.previousPaths.slice(0, kept), previous?.path || null]
    this.routes = [...this.routes.slice(0, kept), entry]
  }

  private pathOf({ name, params, parentName }: Omit<RouteEntry, 'path' | 'pageView'>) {
    const route = parentName ? { name: parentName, screen: name, params } : { name, params }
    return this.toPath(route) || '/'
  }
}

function focusedRoute(
  { routes, index = -1 }: NavigationSnapshot,
  parentName?: string,
): Omit<RouteEntry, 'path' | 'pageView'> | undefined {
  const route = routes[index]
  if (!route) return
  if (route.state) return focusedRoute(route.state, route.name)
  const params = route.params as Record<string, unknown> | undefined
  return { key: route.key, name: route.name, params, ...(parentName && { parentName }) }
}

/** With another id or slug in its params, the same screen instance shows another page. */
function idOf({ name, params = {} }: Pick<RouteEntry, 'name' | 'params'>) {
  // The video pager changes its params with every video, but counts as one page.
  if (name.endsWith('DetailVideoStory')) return null
  if ('id' in params) return params.id
  return 'slug' in params ? params.slug : null
}
