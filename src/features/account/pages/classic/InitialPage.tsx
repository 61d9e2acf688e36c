import { useEffect } from 'react'
import { getItemFromStorage } from '@/core/data/store'
import { type PageProps, RouteActions } from '@/navigation/routes'

/** Leads to the home tab, or to the choice of channels on the first start. */
export default function InitialPage({ navigation, route }: PageProps<'InitialPage'>) {
  useEffect(() => {
    const leadOn = (hasChannels: boolean) =>
      navigation.dispatch({
        ...(hasChannels
          ? RouteActions.replace('Tab', { screen: 'Home' })
          : RouteActions.replace('ChannelOnboarding')),
        // Without these the top route is replaced, which the server-down page may be by now.
        source: route.key,
        target: navigation.getState().key,
      })
    getItemFromStorage('preferredChannels').then(
      channels => leadOn(Boolean(channels)),
      () => leadOn(false),
    )
  }, [navigation, route.key])
  return null
}
