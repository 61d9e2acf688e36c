import { useEffect } from 'react'
import { getItemFromStorage } from '@/core/data/store'
import { type PageProps, RouteActions } from '@/navigation/routes'

/** Redirects to the home tab, or to the choice of channels on the first start. */
export default function InitialPage({ navigation, route }: PageProps<'InitialPage'>) {
  useEffect(() => {
    const redirect = (hasChannels: boolean) =>
      navigation.dispatch({
        ...(hasChannels
          ? RouteActions.replace('Tab', { screen: 'Home' })
          : RouteActions.replace('ChannelOnboarding')),
        // Without `source` and `target` the top route would be replaced, and by now that can be the server-down page.
        source: route.key,
        target: navigation.getState().key,
      })
    getItemFromStorage('preferredChannels').then(
      channels => redirect(Boolean(channels)),
      () => redirect(false),
    )
  }, [navigation, route.key])
  return null
}
