import {
  getStateFromPath as getStandardState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native'

export type PathOptions = NonNullable<LinkingOptions<ParamListBase>['config']>

/** The navigator's state for a link. Pages read the link's raw query text as the parameter `query`. */
export function getStateFromPath(path: string, options?: PathOptions) {
  const state = getStandardState(path, options)
  const query = path.split('?')[1]
  if (!state || query === undefined) return state
  const opened = state.index ?? 0
  const routes = state.routes.map((route, index) =>
    index === opened ? { ...route, params: { ...route.params, query } } : route,
  )
  return { ...state, routes }
}
