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

/** What an incoming path shows. During the first start most paths are only kept for later. */
export function getStateFromLink(path: string, options?: PathOptions) {
  // With just one slash in front: a browser adds any other path to the one that it shows.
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
 * The address that stands for the whole state. A screen without an address of its own keeps that of
 * the screen below it, so that a reloaded browser shows something that exists.
 */
export function getAddress(state: State, options: PathOptions = { screens: {} }): string {
  const index = state.index ?? state.routes.length - 1
  const top = state.routes.findLastIndex(
    ({ name }, place) => place <= index && name in options.screens,
  )
  if (top === -1) return '/'
  const addressed = { ...state, index: top, routes: state.routes.slice(0, top + 1) } as State
  const shown = findFocusedRoute(addressed)
  // Nothing but the address itself can tell what wasn't found.
  if (shown?.name === 'NotFound' && shown.path) return shown.path
  const [path] = getPathFromState(addressed, options).split('?')
  return withQuery(path, paramsOf(shown))
}

/**
 * Shows a link's screen above the current one. A screen that shows the same already only takes over
 * the link's query, which also makes a double tap harmless.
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
  // Of all actions only this one takes an address along.
  if (name === 'NotFound')
    navigation.dispatch({ type: 'NAVIGATE', payload: { name, params, path } })
  else if (isShown) navigation.dispatch(CommonActions.setParams(params))
  else navigation.dispatch(StackActions.push(name, params))
}
