import { useEffect, useRef, useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { BannerSpacer } from '@/shell/alerts/first'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { ContentTabs, PageTypes, ProfileTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { Tabs, type TabsHandle, useTheme } from '@/uikit'
import { composeRoutes } from '../my-content/composeRoutes'
import {
  DraftContentScene,
  PublishedTab,
  ScheduledSubmissionTab,
  SubmissionsTab,
} from '../my-content/contentTabs'
import { useRescueUnsavedCopies } from '../my-content/useRescueUnsavedCopies'
import { useFindCurrentUserContentStatisticQuery } from '../operations/FindCurrentUserContentStatisticQuery'

/** In milliseconds. The switch to the route's tab is delayed by this, both at first and when a link changes the tab. */
const SWITCH_DELAY = 1000

export default function MyContentPage() {
  const pageTracking = useTracking(
    { page: PageTypes.MY_CONTENT, context: { tab: ContentTabs.MY_DRAFT } },
    { dispatchOnMount: true },
  )
  return (
    <pageTracking.Track>
      <BannerSpacer />
      <ContentTabsView />
    </pageTracking.Track>
  )
}

function ContentTabsView() {
  const navigation = useStackNavigation()
  const { slug } = useRouteParams<'MyContent'>()
  const { trackEvent } = useTracking()
  const { common } = useTheme()
  const currentUser = useFindCurrentUserQuery()
  const user = currentUser.data?.FindCurrentUser
  const userID = user?.id ?? ''
  const statistic = useFindCurrentUserContentStatisticQuery({
    variables: { userID },
    skip: !user,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  })
  const onRefreshTab = () => void (user && statistic.refetch().catch(() => {}))
  useOnPageReturn(onRefreshTab)
  useRescueUnsavedCopies(userID)

  // Stays true, so that the placeholder doesn't replace the tabs during a refetch.
  const [isReady, setIsReady] = useState(false)
  if (!isReady && !currentUser.loading && !statistic.loading) setIsReady(true)
  const counts = statistic.data ?? statistic.previousData
  const hasFailed = Boolean(statistic.error) && !counts

  const routes = composeRoutes(t, user?.role?.slug === 'basic', counts)
  const tabs = useRef<TabsHandle>(null)
  const routeIndex = isReady && !hasFailed ? routes.findIndex(({ key }) => key === slug) : -1
  useEffect(() => {
    if (routeIndex < 0) return
    const timer = setTimeout(() => tabs.current?.setIndex(routeIndex), SWITCH_DELAY)
    return () => clearTimeout(timer)
  }, [routeIndex])

  function onTabChanged(index: number) {
    const tab = routes[index].key
    // Otherwise `slug` would still name the tab that the writer has left, and a later link to that tab would change
    // nothing.
    navigation.setParams({ slug: tab })
    trackEvent({ context: { tab } })
  }

  if (!isReady) return <DefaultPlaceholder />
  if (hasFailed) return <ServerDown onRetry={() => statistic.refetch()} />
  return (
    <Tabs
      ref={tabs}
      routes={routes}
      scrollEnabled={routes.length > 2}
      backgroundColor={common.background.secondary}
      pressColor={common.background.secondary}
      onTabChanged={onTabChanged}
      scene={({ route }) => (
        <Track part={{ context: { profile_type: ProfileTypes.USER, profile_id: userID } }}>
          <Scene tab={route.key} userID={userID} onRefreshTab={onRefreshTab} />
        </Track>
      )}
    />
  )
}

function Scene({
  tab,
  userID,
  ...props
}: {
  tab: string
  userID: string
  onRefreshTab: () => void
}) {
  switch (tab) {
    case ContentTabs.PENDING:
      return <SubmissionsTab status="PENDING_REVIEW" {...props} />
    case ContentTabs.REJECTED:
      return <SubmissionsTab status="REJECTED" {...props} />
    case ContentTabs.SCHEDULED:
      return <ScheduledSubmissionTab {...props} />
    case ContentTabs.PUBLISHED:
      return userID !== '' && <PublishedTab userID={userID} {...props} />
    default:
      return <DraftContentScene {...props} />
  }
}
