import { RouteActions } from './routes'

/** Closes everything above the tabs and shows the home tab. */
export const goToHomeAction = RouteActions.popTo('Tab', { screen: 'Home' })
