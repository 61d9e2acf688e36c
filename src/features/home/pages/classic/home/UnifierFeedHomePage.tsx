import { useEffect, useRef, useState } from 'react'
import { View as NativeView } from 'react-native'
import { getString } from '@/core/data/store'
import { HighlightedView } from '@/features/feed/classic/HighlightedView'
import type { ScrollableList } from '@/features/feed/FeedList'
import { FeatureWrapper } from '@/features/home/classic/FeatureWrapper'
import { FlatTrendingStoriesView } from '@/features/home/classic/FlatTrendingStoriesView'
import { NewContentRibbon, RefreshedBanner } from '@/features/home/classic/HomeBanner'
import { UnifierFlatListMap } from '@/features/home/classic/UnifierFlatListMap'
import { useContentRibbon } from '@/features/home/classic/useContentRibbon'
import { useHomeReload } from '@/features/home/classic/useHomeReload'
import { usePersonalisedStories } from '@/features/home/classic/usePersonalisedStories'
import { VideoStoryAnnouncementModal } from '@/features/home/classic/VideoStoryAnnouncementModal'
import { ServerDown } from '@/shell/ServerDown'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { ImpressionScope } from '@/tracking/impressions/ImpressionScope'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { BlackPortal } from '@/uikit'
import { UnifierFeedListView } from './UnifierFeedListView'

/** The "For You" page: trending stories, the reader's personalised feed, and compartments between the stories. */
export default function UnifierFeedHomePage({ isFocused }: { isFocused: boolean }) {
  const page = { page: PageTypes.HOME, parent_page: PageTypes.HOME }
  const tracking = useTracking(page, { dispatchOnMount: true })
  const { Track, trackEvent } = tracking
  const dispatcher = useDispatcher()
  const list = useRef<ScrollableList>(null)
  const aliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const ribbon = useContentRibbon(isFocused)
  const home = useHomeReload(() => {
    ribbon.onReload()
    dispatcher.dispatch('refetchChannelMenu')
  })
  const feed = usePersonalisedStories(aliasID, home.reload)
  const [summaryID, setSummaryID] = useState(readSummaryId)
  const { isHomepageRefreshed } = ribbon

  useEffect(() => {
    dispatcher.setCallback('scroll:Home', () =>
      list.current?.scrollToOffset({ offset: -100, animated: true }),
    )
  }, [dispatcher])

  const wasFocused = useRef(isFocused)
  useEffect(() => {
    if (isFocused && !wasFocused.current) trackEvent({ page: PageTypes.HOME })
    wasFocused.current = isFocused
  }, [isFocused, trackEvent])

  const hasTrackedRibbon = useRef(false)
  const trackRibbonOnScroll = () => {
    if (!ribbon.showNotificationRibbon || hasTrackedRibbon.current) return
    hasTrackedRibbon.current = true
    trackEvent({ name: EventTypes.SCROLL_VIEW_NOTIFICATION_RIBBON })
  }
  const showNewContents = () => {
    feed.reload()
    dispatcher.dispatch('scroll:Home')
    trackEvent({ name: EventTypes.CLICK_NOTIFICATION_RIBBON })
  }
  const refresh = () => {
    ribbon.endInitialRender()
    feed.reload()
    setSummaryID(readSummaryId())
  }

  return (
    <Track>
      {feed.hasFailed ? (
        <ServerDown loading={feed.loading} onRetry={feed.reload} />
      ) : (
        <NativeView style={{ flex: 1 }}>
          {ribbon.showNotificationRibbon && (
            // A press closes the ribbon. The new key shows it again after a failed reload.
            <NewContentRibbon key={feed.failureCount} onClick={showNewContents} />
          )}
          {ribbon.showSuccessBanner && <RefreshedBanner />}
          <HighlightedView flex={1} highlighted={isHomepageRefreshed}>
            <UnifierFlatListMap
              unifierListData={feed.stories}
              cardPositionIndex={cardPositions}
              highlighted={isHomepageRefreshed}
            >
              {personalisedCards => (
                <FlatTrendingStoriesView
                  key={`trendingStories:${home.latestUpdatedTime}`}
                  highlighted={isHomepageRefreshed}
                  cardPositionIndex={4}
                  shouldSingleFetch
                  userAliasID={aliasID}
                  tracking={tracking}
                >
                  {trendingCards => (
                    <ImpressionScope isShown={isFocused}>
                      <UnifierFeedListView
                        listViewRef={view => {
                          list.current = view
                        }}
                        trendingCards={trendingCards}
                        personalisedCards={personalisedCards}
                        uniqueKey={home.latestUpdatedTime}
                        loading={feed.loading}
                        isRefreshed={isHomepageRefreshed}
                        shouldFetchFromNetwork={home.shouldFetchFromNetwork}
                        onRefresh={refresh}
                        onFetchMore={feed.fetchMore}
                        onScroll={trackRibbonOnScroll}
                        options={{
                          summary: { summaryID },
                          headline: { onHeadlineUpdate: ribbon.onHeadlinesLoaded },
                        }}
                      />
                    </ImpressionScope>
                  )}
                </FlatTrendingStoriesView>
              )}
            </UnifierFlatListMap>
          </HighlightedView>
        </NativeView>
      )}
      <VideoStoryAnnouncementModal />
      {isFocused && (
        <BlackPortal name="whatsapp_floating_portal">
          <FeatureWrapper pageType={PageTypes.HOME} />
        </BlackPortal>
      )}
    </Track>
  )
}

/** The `cardIndex` in the events of the first nine stories, of the next nine, and of all others. */
const cardPositions = [7, 12, 16] as const

/** The id of the digest in `DailyDigestCard`. A developer can store one for a test. Null for the latest digest. */
const readSummaryId = () => getString('homepage:summary:id') || null
