import type { TrackingPart } from '../layer'

/** What the tracking reads of the navigator's state. */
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
  /** The route whose nested navigator holds this one. */
  parentName?: string
  path: string
  /** The latest that its screen has sent. */
  pageView?: TrackingPart
}

export interface NamedRoute {
  name: string
  screen?: string
  params?: Record<string, unknown>
}

/** The routes that the reader went through, each with the path of the screen left for it. */
export class RouteHistory {
  routes: RouteEntry[] = []
  previousPaths: (string | null)[] = []

  constructor(private readonly toPath: (route: NamedRoute) => string | undefined) {}

  record(state: NavigationSnapshot, path?: string) {
    const route = focusedRoute(state)
    if (!route) return
    // A link that starts the app opens its page above one that was never shown.
    if (this.routes.length === 0 && state.index) this.record({ ...state, index: state.index - 1 })
    const known = this.routes.findIndex(
      other => route.key !== undefined && other.key === route.key && idOf(other) === idOf(route),
    )
    const { pageView } = this.routes[known] ?? {}
    const entry: RouteEntry = { ...route, path: path || this.pathOf(route), pageView }
    const last = this.routes.length - 1
    // A screen that is recorded again in place keeps the one before it as its previous screen.
    const left = this.routes[known === last && known >= 0 ? known - 1 : last]
    const kept = known < 0 ? this.routes.length : known
    this.previousPaths = [...this.previousPaths.slice(0, kept), left?.path || null]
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

/** Two visits of one screen instance are different pages when they show different things. */
function idOf({ name, params = {} }: Pick<RouteEntry, 'name' | 'params'>) {
  // The video pager names each video that passes, and stays one page.
  if (name.endsWith('DetailVideoStory')) return null
  if ('id' in params) return params.id
  return 'slug' in params ? params.slug : null
}
