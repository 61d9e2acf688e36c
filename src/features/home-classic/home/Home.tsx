import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { fetchedComponent } from '@/navigation/fetchedComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { useFindUserMenuItemsQuery } from '../operations/FindUserMenuItemsQuery'
import { HomePageFocusContext } from './HomePageFocusContext'
import { HomeTab } from './HomeTab'
import { useInteractionsSettled } from './useInteractionsSettled'

export interface HomeScreenProps {
  navigation: NavigationProp<ParamListBase>
  route: RouteProp<ParamListBase>
}

const ForYouPage = fetchedComponent(async () => (await import('./UnifierFeedHomePage')).default)
const ChannelPage = fetchedComponent(
  async () => (await import('@/features/channels/pages/ChannelDetailPage')).default,
)

/** The reader's channels beside the For You feed. */
export function Home({ isFocused, ...screen }: HomeScreenProps & { isFocused: boolean }) {
  const dispatcher = useDispatcher()
  const aliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const isSettled = useInteractionsSettled()
  const [tabIndex, setTabIndex] = useState(0)
  const { data } = useFindUserMenuItemsQuery({
    variables: { aliasID },
    fetchPolicy: 'cache-and-network',
    context: { singleFetch: true },
  })
  const channels = (data?.FindUserMenuItems ?? []).flatMap(({ object }) =>
    object?.__typename === 'Channel' ? object : [],
  )

  const drawPage = (key: string) => {
    const place = channels.findIndex(({ slug }) => slug === key) + 1
    const isShown = isFocused && place === tabIndex
    if (key === 'home') return isSettled && <ForYouPage isFocused={isShown} />
    return (
      <ChannelPage
        {...screen}
        dispatcher={dispatcher}
        slug={key}
        isFocused={isShown}
        showWAFloatingButton={isShown}
        usePortalWAFloatingButton
      />
    )
  }

  return (
    <HomePageFocusContext value={{ isFocusHomePage: isFocused, tabIndex }}>
      <HomeTab
        channels={channels}
        tabIndex={tabIndex}
        setTabIndex={setTabIndex}
        scene={({ route }) => <PageBoundary>{drawPage(route.key)}</PageBoundary>}
        openChannelManager={() => screen.navigation.navigate('HeaderManagement')}
      />
    </HomePageFocusContext>
  )
}
