import {
  StackActions,
  type StackActionType,
  useNavigation,
  useRoute,
} from '@react-navigation/native'

/**
 * Dispatches a navigation action after a response, for example a login's. The reader may have opened another page by
 * then, which stays. Only the page that sent the request is replaced by its next step, or closed if the action goes
 * back. Otherwise the reader would return to a form that has already been sent.
 */
export function useNavigateAfterResponse() {
  const navigation = useNavigation()
  const page = useRoute()
  return (action: StackActionType) => {
    if (navigation.isFocused()) return navigation.dispatch(action)
    const { key: target, routes = [] } = navigation.getState() ?? {}
    const pageIndex = routes.findIndex(({ key }) => key === page.key)
    if (pageIndex < 0 || action.type === 'PUSH') return
    if (action.type !== 'POP_TO') return navigation.dispatch({ ...action, target })
    // Also closes the steps before it, such as the login page that opened the login by phone.
    const targetIndex = routes.findLastIndex(
      ({ name }, i) => i <= pageIndex && name === action.payload.name,
    )
    navigation.dispatch({
      ...StackActions.pop(targetIndex < 0 ? 1 : pageIndex - targetIndex),
      target,
    })
  }
}
