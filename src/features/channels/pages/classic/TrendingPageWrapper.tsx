import { useEffect, useRef } from 'react'
import type { Channel } from '@/core/data/types'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { FeatureWrapper } from '@/features/home/classic/FeatureWrapper'
import { VideoStoryAnnouncementModal } from '@/features/home/classic/VideoStoryAnnouncementModal'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { BannerSpacer } from '@/shell/alerts/first'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { ImpressionScope } from '@/tracking/impressions/ImpressionScope'
import { Track, useTracking } from '@/tracking/layer'
import { Tabs, type TabsHandle, useTheme } from '@/uikit'
import { TrendingView } from './trending/TrendingView'

const ALL = 'all'

/** The classic interface's page of the most read stories. It has a tab for all channels, and a tab for each channel. */
export default function TrendingPageWrapper() {
  const slug = useRouteParams<'Trending'>().slug || ALL
  const { data, loading, refetch } = useFindAllChannelsQuery({ notifyOnNetworkStatusChange: true })
  const channels = data?.FindAllChannels ?? []
  const renderContent = () => {
    if (channels.length > 0) return <TrendingPage channels={channels} slug={slug} />
    return loading ? <DefaultPlaceholder /> : <ServerDown onRetry={refetch} />
  }
  return (
    <Track
      part={{ page: PageTypes.TRENDING, parent_page: PageTypes.TRENDING, context: { tab: slug } }}
      dispatchOnMount
    >
      {renderContent()}
    </Track>
  )
}

function TrendingPage({ channels, slug }: { channels: Channel[]; slug: string }) {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking()
  const { common } = useTheme()
  const routes = [
    { key: ALL, title: t('common:all', 'Semua'), channel: undefined },
    ...channels.map(channel => ({ key: channel.slug, title: channel.name ?? '', channel })),
  ]
  const index = channels.findIndex(channel => channel.slug === slug) + 1
  const tabs = useRef<TabsHandle>(null)
  // A link can open another channel while the page is mounted.
  useEffect(() => tabs.current?.setIndex(index), [index])

  return (
    <>
      <BannerSpacer />
      <Tabs
        ref={tabs}
        initialIndex={index}
        routes={routes}
        scrollEnabled
        swipeEnabled
        pressColor={common.background.secondary}
        backgroundColor={common.background.primary}
        onTabChanged={chosen => {
          const tab = routes[chosen].key
          navigation.setParams({ slug: tab })
          trackEvent({ context: { tab } })
        }}
        scene={({ route }) => (
          <ImpressionScope isShown={route.key === routes[index].key}>
            <TrendingView tab={route.title} channel={route.channel} />
          </ImpressionScope>
        )}
      />
      <VideoStoryAnnouncementModal trackerContext={{}} />
      <FeatureWrapper pageType={PageTypes.TRENDING} context={{ tab: 'semua/' }} />
    </>
  )
}
