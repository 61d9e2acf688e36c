import {
  CommonActions,
  findFocusedRoute,
  getPathFromState,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { getStateFromPath, type PathOptions } from '@/features/account/onboarding/getStateFromPath'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { opensDuringOnboarding } from '@/features/account/onboarding/onboardingRoutes'
import { afterServerDownPage } from '@/navigation/afterServerDownPage'
import { currentPath } from '@/navigation/currentPath'
import { isWebView } from '@/navigation/navigatePushToPath'
import { openNestedScreen } from '@/navigation/openNestedScreen'
import { paramsOf } from '@/navigation/routes'
import { withQuery } from '@/navigation/withQuery'

type State = NavigationState | PartialState<NavigationState>
type Navigation = Pick<
  NavigationContainerRef<ParamListBase>,
  'dispatch' | 'getRootState' | 'navigate'
>

/** The navigation state for a link. During the onboarding most links are only stored for later. */
export function getStateFromLink(path: string, options?: PathOptions) {
  // With exactly one leading slash. `getAddress` returns the path of an unknown page unchanged, and a browser would
  // read "x" as relative to the current address, and "//x" as another host.
  const target = currentPath(path).replace(/^\/*/, '/')
  const state = getStateFromPath(target, options)
  if (
    options?.initialRouteName === 'ChannelOnboarding' &&
    !opensDuringOnboarding(state?.routes.at(-1)?.name)
  ) {
    OnboardingStatusService.saveActionStateFromDeeplink(target, options)
    return undefined
  }
  return state
}

/**
 * The browser's address for a navigation state. A screen without an address keeps that of the screen below it, so
 * that the page can be reloaded.
 */
export function getAddress(state: State, options: PathOptions = { screens: {} }): string {
  const index = state.index ?? state.routes.length - 1
  const top = state.routes.findLastIndex(
    ({ name }, place) => place <= index && name in options.screens,
  )
  if (top === -1) return '/'
  const addressed = { ...state, index: top, routes: state.routes.slice(0, top + 1) } as State
  const shown = findFocusedRoute(addressed)
  // Only `path` still has the address that wasn't found.
  if (shown?.name === 'NotFound' && shown.path) return shown.path
  const [path] = getPathFromState(addressed, options).split('?')
  return withQuery(path, paramsOf(shown))
}

/**
 * Opens a link. A link to a tab switches to that tab. Any other link opens its screen above the current one. If the
 * current screen already has the same content, only its query is updated. So a double tap opens the screen once.
 */
export function openLinkedState(navigation: Navigation, linked: State, options: PathOptions) {
  const route = linked.routes[linked.index ?? linked.routes.length - 1]
  const tab = route.state?.routes[0]
  if (tab) {
    const target = { screen: tab.name, params: tab.params }
    afterServerDownPage(() => openNestedScreen(navigation, route.name, target))
    return
  }
  const { name, path } = route
  const current = navigation.getRootState()
  const contentOf = (state: State) => {
    const address = getAddress(state, options)
    return isWebView(name) ? address : address.split('?')[0]
  }
  const isShown =
    current?.routes[current.index].name === name && contentOf(current) === contentOf(linked)
  const params = { query: undefined, ...route.params }
  // `getAddress` needs the `path` of this route, which `StackActions.push` can't set.
  if (name === 'NotFound')
    navigation.dispatch({ type: 'NAVIGATE', payload: { name, params, path } })
  else if (isShown) navigation.dispatch(CommonActions.setParams(params))
  else navigation.dispatch(StackActions.push(name, params))
}
