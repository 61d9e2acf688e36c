import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'

type State = NavigationState | PartialState<NavigationState>
type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ParamListBase>,
  Action
>

/** Whether the route with this key is visible: the top one, or a tab or page inside of it. */
function isShown({ routes, index = routes.length - 1 }: State, key: string): boolean {
  const { key: shownKey, state } = routes[index]
  return shownKey === key || (state !== undefined && isShown(state, key))
}

/**
 * For both interfaces' stacks. A page that is already covered or closed can't open another page or go back. On a slow
 * phone it is still visible then, so readers tap again. Without this a picture would open twice, and closing it would
 * also close the story below.
 */
export const ignoreClosedPages = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const { type, source } = action
    if (source && (type === 'PUSH' || type === 'GO_BACK')) {
      // The stack's own `state` may lack that of the tabs.
      const root = RouteNavigationService.navigationRef.getRootState()
      if (root && !isShown(root, source)) return state
    }
    return original.getStateForAction(state, action, options)
  },
})
