import { type NavigationAction, StackActions } from '@react-navigation/native'
import { backButton } from '@/platform/backButton'

/** The navigation ref, or a screen's navigation object. */
export interface Navigation {
  navigate: (name: string, params?: object, options?: { pop?: boolean }) => void
  dispatch: (action: NavigationAction) => void
}

/** Opens a tab, or a screen inside another navigator, and closes the screens above it. */
export function openNestedScreen(
  navigation: Navigation,
  name: string,
  target: { screen: string; params?: object },
) {
  const open = () => navigation.navigate(name, target, { pop: true })
  if (name !== 'Tab') return open()
  backButton.closeAndOpen(() => navigation.dispatch(StackActions.popTo(name)), open)
}
