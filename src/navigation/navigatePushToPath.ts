import {
  CommonActions,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native'
import { getPathData } from './getPathData'
import { type Navigation, openNestedScreen } from './openNestedScreen'

export interface PathNavigation extends Navigation {
  /** Only the navigation ref has this method, not the `navigation` object of a screen. */
  getCurrentRoute?: () => Route<string, ParamListBase[string]> | undefined
}

/** Screens whose `query` has the URL to show, so that another query means another page. */
export const isWebView = (name: string) => name === 'InternalBrowser' || name === 'ExternalBrowser'

/** Opens a path. If the current screen already shows the same content, only its query is updated. */
export function navigatePushToPath(path: string, navigation: PathNavigation): void {
  const target = getPathData(path)
  if (!target) return
  const { name, screen, params: found } = target
  const params = { ...found, query: found.query }
  if (screen !== undefined) {
    openNestedScreen(navigation, name, { screen, params })
    return
  }
  const current = navigation.getCurrentRoute?.()
  const shown = current?.params as Record<string, unknown> | undefined
  const isShown =
    current?.name === name &&
    Object.entries(found).every(
      ([key, value]) => (key === 'query' && !isWebView(name)) || shown?.[key] === value,
    )
  navigation.dispatch(isShown ? CommonActions.setParams(params) : StackActions.push(name, params))
}
