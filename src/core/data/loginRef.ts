import type { ReplayableAction } from './ReplayableAction'
import { getMap, removeItem, setString } from './store'

/** A route as the login hand-off stores it. */
export interface StoredRoute {
  routeName: string
  params?: object
}

/** The stored "LOGIN_REF": where the login that is open leads back to, and what it does again. */
export interface LoginRef {
  expiresAt: number
  route: StoredRoute
  action?: ReplayableAction
  /** The email that was registered from this login. The link in its mail can start the app again. */
  registering?: string
  /** The app has been closed since, and the login with it: only the registration may still use this. */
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
  write({ expiresAt: Date.now() + LIFETIME, route: route ?? toStoredRoute(current), action })
}

export function keepLoginRefForRegistration(registering: string) {
  const loginRef = getMap<LoginRef>('LOGIN_REF')
  if (loginRef) write({ ...loginRef, registering })
}

/** Called when the app starts. Otherwise the next login would replay the action of one that was closed with the app. */
export function closeLastLogin() {
  const loginRef = getMap<LoginRef>('LOGIN_REF')
  if (loginRef?.registering) write({ ...loginRef, isClosed: true })
  else removeItem('LOGIN_REF')
}

const write = (loginRef: LoginRef) => setString('LOGIN_REF', JSON.stringify(loginRef))

/** The navigator opens a tab only through the tab container. */
function toStoredRoute({ name, params }: ShownRoute): StoredRoute {
  if (!TAB_SCREENS.includes(name)) return { routeName: name, params }
  return { routeName: 'Tab', params: { screen: name, params } }
}
