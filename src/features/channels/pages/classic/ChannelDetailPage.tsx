import { type ReactNode, useEffect } from 'react'
import { isNotFound } from '@/core/data/errors'
import { mergingHook } from '@/core/data/queryHooks'
import { LoadingView } from '@/features/feed/LoadingView'
import { FeatureWrapper } from '@/features/home/classic/FeatureWrapper'
import { VideoStoryAnnouncementModal } from '@/features/home/classic/VideoStoryAnnouncementModal'
import { NotFoundView } from '@/navigation/NotFoundView'
import { type AnyRoute, paramsOf, type StackNavigation } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import type { Dispatcher } from '@/tracking/Dispatcher'
import { ImpressionScope } from '@/tracking/impressions/ImpressionScope'
import { useTracking } from '@/tracking/layer'
import { BlackPortal, Button, View } from '@/uikit'
import { ChannelErrorView } from '../../classic/channel/ChannelErrorView'
import { ChannelFeed } from '../../classic/channel/ChannelFeed'
import { useFindChannelBySlugQuery } from '../../operations/FindChannelBySlugQuery'
import GetHeadlineChannelCountQuery from '../../operations/GetHeadlineChannelCountQuery'

interface Props {
  navigation: StackNavigation
  route: AnyRoute
  /** Replaces the slug in the route. */
  slug?: string
  /** For a tab of the home: whether this tab is visible. */
  isFocused?: boolean
  dispatcher?: Dispatcher
  showWAFloatingButton?: boolean
  /** Renders the floating promotion through the home page's portal, which all of its tabs share. */
  usePortalWAFloatingButton?: boolean
}

/** A channel with fewer headlines is shown as "not found". */
const MIN_HEADLINES = 3

const useHeadlineCount = mergingHook(GetHeadlineChannelCountQuery)

/** The page of a channel in the classic interface, also as a tab of the home. */
export default function ChannelDetailPage(props: Props) {
  const { navigation, route, isFocused, dispatcher } = props
  const slug = props.slug || (paramsOf(route).slug ?? '')
  const { Track, trackEvent } = useTracking({ page: PageTypes.DETAIL_CHANNEL })
  const headlines = useHeadlineCount({
    variables: { channelSlug: slug },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const lookup = useFindChannelBySlugQuery({
    variables: { slug },
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const channel = lookup.data?.FindChannelBySlug
  const headlineCount = headlines.data?.FindAllActiveHeadlines?.cursorInfo.count
  // After a failed request `headlineCount` is undefined. The channel must not be shown as "not found" then.
  const hasTooFew = headlineCount != null && headlineCount < MIN_HEADLINES

  const goHome = () => {
    trackEvent({ name: EventTypes.CLICK_HOME })
    if (route.name === 'Home' && dispatcher) dispatcher.dispatch('backToUnifierFeed')
    else navigation.navigate('Tab', { screen: 'Home' }, { pop: true })
  }
  const notFound = (
    <NotFoundView
      actionComponent={
        <Button variant="primary" onClick={goHome}>
          {t('common:back-to-home', 'Kembali ke beranda')}
        </Button>
      }
    />
  )
  // If the feed has failed, the query for the number of headlines has usually failed, too.
  const retryCount = () => {
    if (headlines.error) headlines.refetch().catch(() => {})
  }
  const retryLookup = () => {
    lookup.refetch().catch(() => {})
    retryCount()
  }

  const renderContent = () => {
    if (channel) {
      return (
        <ChannelDetailWrapper key={channel.id} channelId={channel.id} isFocused={isFocused}>
          <ChannelFeed
            channel={channel}
            isCounting={headlines.loading}
            replacement={!headlines.loading && hasTooFew && notFound}
            onRetry={retryCount}
            tracking={{ trackEvent }}
          />
          <VideoStoryAnnouncementModal />
        </ChannelDetailWrapper>
      )
    }
    if (lookup.loading) return <LoadingView />
    const hasFailed = lookup.error && !isNotFound(lookup.error)
    return hasFailed ? <ChannelErrorView onRetry={retryLookup} /> : notFound
  }

  const promotion = (
    <FeatureWrapper
      key={`wa-floating-button-${channel?.id ?? 'id'}${isFocused}`}
      pageType={PageTypes.DETAIL_CHANNEL}
      context={{ source: channel?.id }}
      disableViewTrack={!channel}
    />
  )
  return (
    <Track>
      {renderContent()}
      {props.showWAFloatingButton !== false &&
        (props.usePortalWAFloatingButton ? (
          <BlackPortal name="whatsapp_floating_portal">{promotion}</BlackPortal>
        ) : (
          promotion
        ))}
    </Track>
  )
}

interface WrapperProps {
  channelId: string
  isFocused?: boolean
  children: ReactNode
}

function ChannelDetailWrapper({ channelId, isFocused = true, children }: WrapperProps) {
  const { Track, trackEvent } = useTracking({ context: { source: channelId } })
  useEffect(() => {
    if (isFocused) trackEvent()
  }, [isFocused, trackEvent])
  return (
    <Track>
      <ImpressionScope isShown={isFocused}>
        <View flex={1}>{children}</View>
      </ImpressionScope>
    </Track>
  )
}
