import { type StackActionType, useNavigation } from '@react-navigation/native'

/**
 * The way on after an answer, which may come when its reader has long turned to something else. They
 * stay there: only a page that waits below others is replaced, so that they come back to its next step.
 */
export function useLeadOn() {
  const navigation = useNavigation()
  return (action: StackActionType) => {
    if (action.type === 'REPLACE') {
      navigation.dispatch(({ key }) => ({ ...action, target: key }))
    } else if (navigation.isFocused()) navigation.dispatch(action)
  }
}
