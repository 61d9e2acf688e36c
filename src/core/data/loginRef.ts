import type { ReplayableAction } from './ReplayableAction'
import { getMap, removeItem, setString } from './store'

/** A route in the form in which "LOGIN_REF" stores it. */
export interface StoredRoute {
  routeName: string
  params?: object
}

/** Stored as "LOGIN_REF" during a login: the route to return to after it, and the action to replay. */
export interface LoginRef {
  expiresAt: number
  route: StoredRoute
  action?: ReplayableAction
  /**
   * The email address with which the reader has registered during this login. If it is set, the route and the action
   * survive a restart of the app, because the reader may return through the link in the verification mail.
   */
  registering?: string
  /**
   * Set if the app was closed during the login. The route and the action then only apply to a login with the email in
   * `registering`.
   */
  isClosed?: boolean
}

interface ShownRoute {
  name: string
  params?: object
}

const LIFETIME = 24 * 60 * 1000
const TAB_SCREENS = [
  'Home',
  'ForYou',
  'Newest',
  'CollectionCatalogue',
  'InstantDetailVideoStory',
  'Menu',
  'Latest',
]

export function storeLoginRef(
  current: ShownRoute,
  { route, action }: Partial<Pick<LoginRef, 'route' | 'action'>> = {},
) {
  store({ expiresAt: Date.now() + LIFETIME, route: route ?? toStoredRoute(current), action })
}

export function keepLoginRefForRegistration(registering: string) {
  const loginRef = getMap<LoginRef>('LOGIN_REF')
  if (loginRef) store({ ...loginRef, registering })
}

/**
 * Called when the app starts, because it may have been closed during a login. Without this the next login would replay
 * the action of the unfinished login.
 */
export function endUnfinishedLogin() {
  const loginRef = getMap<LoginRef>('LOGIN_REF')
  if (loginRef?.registering) store({ ...loginRef, isClosed: true })
  else removeItem('LOGIN_REF')
}

const store = (loginRef: LoginRef) => setString('LOGIN_REF', JSON.stringify(loginRef))

/** A tab can only be opened through the navigator of all tabs. */
function toStoredRoute({ name, params }: ShownRoute): StoredRoute {
  if (!TAB_SCREENS.includes(name)) return { routeName: name, params }
  return { routeName: 'Tab', params: { screen: name, params } }
}
