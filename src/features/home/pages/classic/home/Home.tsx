import { useEffect, useState } from 'react'
import { HomePageFocusContext } from '@/features/home/classic/HomePageFocusContext'
import { useInteractionsSettled } from '@/features/home/classic/useInteractionsSettled'
import { useFindUserMenuItemsQuery } from '@/features/home/operations/FindUserMenuItemsQuery'
import { fetchedComponent } from '@/navigation/fetchedComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import type { AnyRoute, StackNavigation } from '@/navigation/routes'
import { useOnAppOrConnectionReturn } from '@/shell/useOnAppOrConnectionReturn'
import { useSteadyCallback } from '@/shell/useSteadyCallback'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { HomeTab } from './HomeTab'

export interface HomeScreenProps {
  navigation: StackNavigation
  route: AnyRoute
}

const ForYouPage = fetchedComponent(async () => (await import('./UnifierFeedHomePage')).default)
const ChannelPage = fetchedComponent(
  async () => (await import('@/features/channels/pages/classic/ChannelDetailPage')).default,
)

/** The reader's channels beside the For You feed. */
export function Home({ isFocused, ...screen }: HomeScreenProps & { isFocused: boolean }) {
  const dispatcher = useDispatcher()
  const aliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const isSettled = useInteractionsSettled()
  const [isSeen, setIsSeen] = useState(false)
  // A link that starts the app puts its page above the home before that has anything to show.
  if (isFocused && isSettled && !isSeen) setIsSeen(true)
  const [tabIndex, setTabIndex] = useState(0)
  const { data, error, refetch } = useFindUserMenuItemsQuery({
    variables: { aliasID },
    fetchPolicy: 'cache-and-network',
    context: { singleFetch: true },
  })
  const askAgain = useSteadyCallback(() => {
    if (error) refetch().catch(() => {})
  })
  useOnAppOrConnectionReturn(askAgain)
  useEffect(() => dispatcher.setCallback('refetchChannelMenu', askAgain), [dispatcher, askAgain])
  const channels = (data?.FindUserMenuItems ?? []).flatMap(({ object }) =>
    object?.__typename === 'Channel' ? object : [],
  )

  const drawPage = (key: string) => {
    const place = channels.findIndex(({ slug }) => slug === key) + 1
    const isShown = isFocused && place === tabIndex
    if (key === 'home') return isSeen && <ForYouPage isFocused={isShown} />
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
