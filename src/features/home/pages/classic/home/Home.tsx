import { useEffect, useState } from 'react'
import { HomePageFocusContext } from '@/features/home/classic/HomePageFocusContext'
import { useInteractionsSettled } from '@/features/home/classic/useInteractionsSettled'
import { useFindUserMenuItemsQuery } from '@/features/home/operations/FindUserMenuItemsQuery'
import { lazyComponent } from '@/navigation/lazyComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import type { AnyRoute, StackNavigation } from '@/navigation/routes'
import { useOnAppOrConnectionReturn } from '@/shell/useOnAppOrConnectionReturn'
import { useStableCallback } from '@/shell/useStableCallback'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { HomeTab } from './HomeTab'

export interface HomeScreenProps {
  navigation: StackNavigation
  route: AnyRoute
}

const ForYouPage = lazyComponent(async () => (await import('./UnifierFeedHomePage')).default)
const ChannelPage = lazyComponent(
  async () => (await import('@/features/channels/pages/classic/ChannelDetailPage')).default,
)

/** The classic home page: the "For You" feed and the reader's channels as tabs. */
export function Home({ isFocused, ...screen }: HomeScreenProps & { isFocused: boolean }) {
  const dispatcher = useDispatcher()
  const aliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const isSettled = useInteractionsSettled()
  const [wasVisible, setWasVisible] = useState(false)
  // If the app was started by a link, the linked page covers the home page. `ForYouPage` isn't mounted until the
  // reader first gets to the home page.
  if (isFocused && isSettled && !wasVisible) setWasVisible(true)
  const [tabIndex, setTabIndex] = useState(0)
  const { data, error, refetch } = useFindUserMenuItemsQuery({
    variables: { aliasID },
    fetchPolicy: 'cache-and-network',
    context: { singleFetch: true },
  })
  const refetchAfterFailure = useStableCallback(() => {
    if (error) refetch().catch(() => {})
  })
  useOnAppOrConnectionReturn(refetchAfterFailure)
  useEffect(
    () => dispatcher.setCallback('refetchChannelMenu', refetchAfterFailure),
    [dispatcher, refetchAfterFailure],
  )
  const channels = (data?.FindUserMenuItems ?? []).flatMap(({ object }) =>
    object?.__typename === 'Channel' ? object : [],
  )

  const renderPage = (key: string) => {
    const pageIndex = channels.findIndex(({ slug }) => slug === key) + 1
    const isShown = isFocused && pageIndex === tabIndex
    if (key === 'home') return wasVisible && <ForYouPage isFocused={isShown} />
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
        scene={({ route }) => <PageBoundary>{renderPage(route.key)}</PageBoundary>}
        openChannelManager={() => screen.navigation.navigate('HeaderManagement')}
      />
    </HomePageFocusContext>
  )
}
