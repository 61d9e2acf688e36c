import { StackActions, type StackActionType, useNavigation } from '@react-navigation/native'

/**
 * The way on after an answer, which may come when its reader has long turned to something else. They
 * stay there: only a page that waits below others is replaced by its next step, or closed where the way
 * leads back, so that they don't return to what has long ended.
 */
export function useLeadOn() {
  const navigation = useNavigation()
  const dispatchBelow = (action: StackActionType) =>
    navigation.dispatch(({ key }) => ({ ...action, target: key }))
  return (action: StackActionType) => {
    if (navigation.isFocused()) navigation.dispatch(action)
    else if (action.type === 'REPLACE') dispatchBelow(action)
    else if (action.type === 'POP_TO') dispatchBelow(StackActions.pop())
  }
}
