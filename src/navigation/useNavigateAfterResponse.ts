import {
  StackActions,
  type StackActionType,
  useNavigation,
  useRoute,
} from '@react-navigation/native'

/**
 * Dispatches a navigation action after a response, for example after a login. If the reader has opened another page in
 * the meantime, that page stays open: `push` is ignored, and `replace` and `popTo` only replace or close the page that
 * sent the request. Otherwise the reader would return to a form that has already been sent.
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
    // Also closes the pages between the target and `page`, such as the login page that opened the login by phone.
    const targetIndex = routes.findLastIndex(
      ({ name }, i) => i <= pageIndex && name === action.payload.name,
    )
    navigation.dispatch({
      ...StackActions.pop(targetIndex < 0 ? 1 : pageIndex - targetIndex),
      target,
    })
  }
}
