import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { BannerSpacer } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes, SearchTabTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { Tabs, type TabsHandle, useTheme, View } from '@/uikit'
import { SearchCollectionResultView } from './results/SearchCollectionResultView'
import { SearchPublisherResultView, SearchUserResultView } from './results/SearchProfileResultViews'
import { SearchResultStoryView } from './results/SearchResultStoryView'
import { SearchTopicResultView } from './results/SearchTopicResultView'

const Stories = (props: { keyword: string }) => <SearchResultStoryView {...props} type="STORY" />
const Videos = (props: { keyword: string }) => (
  <SearchResultStoryView {...props} type="VIDEO_STORY" />
)

/** `name` is the tab's name in the path, `trackedName` that in tracking events. */
// biome-ignore format: a table
const tabs = [
  { name: 'stori', key: 'story', title: t('common:story-2', 'Story'), trackedName: SearchTabTypes.STORY, Results: Stories },
  { name: 'video', key: 'video', title: t('common:video-story', 'Video Story'), trackedName: SearchTabTypes.VIDEO_STORY, Results: Videos },
  { name: 'collection', key: 'collection', title: t('common:lplus', 'lorvantaPLUS'), trackedName: SearchTabTypes.COLLECTION, Results: SearchCollectionResultView },
  { name: 'topik', key: 'topic', title: t('common:topic', 'Topik'), trackedName: SearchTabTypes.TOPIC, Results: SearchTopicResultView },
  { name: 'user', key: 'user', title: t('profile:type.user', 'User'), trackedName: SearchTabTypes.USER, Results: SearchUserResultView },
  { name: 'publisher', key: 'publisher', title: t('profile:type.publisher', 'Publisher'), trackedName: SearchTabTypes.PUBLISHER, Results: SearchPublisherResultView },
]

export default function LegacySearchResultPage() {
  const navigation = useStackNavigation()
  const params = useRouteParams<'SearchResult'>()
  const keyword = typeof params.keyword === 'string' ? params.keyword : ''
  const currentTab = tabs.find(({ name }) => name === params.tab) ?? tabs[0]
  const index = tabs.indexOf(currentTab)
  const { background } = useTheme().common

  // The route "FindResult" renders this page, too. A press on another tab then opens a new "SearchResult" screen. When
  // the reader returns from there, the tab of this screen's results must be selected again.
  const tabsHandle = useRef<TabsHandle>(null)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) tabsHandle.current?.setIndex(index)
  }, [index, isFocused])

  return (
    <Track part={{ page: PageTypes.SEARCH_RESULT, parent_page: PageTypes.SEARCH_RESULT }}>
      <View flex={1}>
        <BannerSpacer />
        <SearchResultWrapper tab={currentTab.trackedName} keyword={keyword}>
          <Tabs
            ref={tabsHandle}
            routes={tabs}
            initialIndex={index}
            scrollEnabled
            backgroundColor={background.primary}
            pressColor={background.secondary}
            scene={({ route }) =>
              route.key === currentTab.key ? <currentTab.Results keyword={keyword} /> : <View />
            }
            onTabChanged={chosen =>
              navigation.navigate('SearchResult', { keyword, tab: tabs[chosen].name })
            }
          />
        </SearchResultWrapper>
      </View>
    </Track>
  )
}

interface WrapperProps {
  tab: string
  keyword: string
  children: ReactNode
}

/**
 * Sends a page view when the tab changes, but not when only the keyword does. The first tab sends one only if there is
 * a keyword.
 */
function SearchResultWrapper({ tab, keyword, children }: WrapperProps) {
  const { trackEvent, Track: TrackTab } = useTracking({ context: { tab, keyword } })
  const lastTab = useRef(tab)
  const trackPageView = useEffectEvent((currentTab: string) => {
    if (keyword || currentTab !== lastTab.current) trackEvent({ name: EventTypes.PAGE_VIEW })
    lastTab.current = currentTab
  })
  useEffect(() => trackPageView(tab), [tab])
  return <TrackTab>{children}</TrackTab>
}
