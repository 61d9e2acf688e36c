import { StackActions } from '@react-navigation/native'

/** Closes everything above the tabs and shows the home tab. */
export const goToHomeAction = StackActions.popTo('Tab', { screen: 'Home' })
