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
  /** Wins over the route's. */
  slug?: string
  /** In the home's strip: this is the page that is shown. */
  isFocused?: boolean
  dispatcher?: Dispatcher
  showWAFloatingButton?: boolean
  /** The home draws one button for all of its pages. */
  usePortalWAFloatingButton?: boolean
}

/** With fewer a channel counts as not being there. */
const FEWEST_HEADLINES = 3

const useHeadlineCount = mergingHook(GetHeadlineChannelCountQuery)

/** A channel in the classic interface, as a tab of the home's strip or as a page of its own. */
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
  // A count that has failed says nothing about the channel.
  const hasTooFew = headlineCount != null && headlineCount < FEWEST_HEADLINES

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
  // What has taken the feed down has mostly taken the count with it.
  const retryCount = () => {
    if (headlines.error) headlines.refetch().catch(() => {})
  }
  const retryLookup = () => {
    lookup.refetch().catch(() => {})
    retryCount()
  }

  const drawContent = () => {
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
      {drawContent()}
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
