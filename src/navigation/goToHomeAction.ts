import { RouteActions } from './routes'

/** Closes all screens above the tabs and opens the home tab. */
export const goToHomeAction = RouteActions.popTo('Tab', { screen: 'Home' })
