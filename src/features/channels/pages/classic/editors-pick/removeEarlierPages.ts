import type { NavigationState } from '@react-navigation/native'
import { paramsOf } from '@/navigation/routes'

/** Removes the topic's other pages from the stack, if the page with `key` is on top. */
export function removeEarlierPages<State extends NavigationState>(
  state: State,
  key: string,
  slug: string,
): State {
  if (state.routes[state.index]?.key !== key) return state
  const routes = state.routes.filter(
    route => route.key === key || route.name !== 'TopicDetail' || paramsOf(route).slug !== slug,
  )
  if (routes.length === state.routes.length) return state
  return { ...state, routes, index: routes.length - 1 }
}
