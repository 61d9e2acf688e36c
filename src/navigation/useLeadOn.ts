import {
  StackActions,
  type StackActionType,
  useNavigation,
  useRoute,
} from '@react-navigation/native'

/**
 * The way on after an answer, which may come when its reader has long turned to something else. They
 * stay there: only a page that waits below others is replaced by its next step, or closed where the way
 * leads back, so that they don't return to what has long ended.
 */
export function useLeadOn() {
  const navigation = useNavigation()
  const page = useRoute()
  return (action: StackActionType) => {
    if (navigation.isFocused()) return navigation.dispatch(action)
    const { key: target, routes = [] } = navigation.getState() ?? {}
    const place = routes.findIndex(({ key }) => key === page.key)
    if (place < 0 || action.type === 'PUSH') return
    if (action.type !== 'POP_TO') return navigation.dispatch({ ...action, target })
    // The steps before it close too, as the login that led on to one by phone.
    const goal = routes.findLastIndex(({ name }, i) => i <= place && name === action.payload.name)
    navigation.dispatch({ ...StackActions.pop(goal < 0 ? 1 : place - goal), target })
  }
}
