import { useIsFocused, useNavigationState } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useScrollToTopAfterRefetch } from '@/features/feed/classic/useScrollToTopAfterRefetch'
import type { FeedListOptions, ScrollableList } from '@/features/feed/FeedList'
import { FeatureWrapper } from '@/features/home/classic/FeatureWrapper'
import { NewContentRibbon } from '@/features/home/classic/HomeBanner'
import { VideoStoryAnnouncementModal } from '@/features/home/classic/VideoStoryAnnouncementModal'
import { ServerDown } from '@/shell/ServerDown'
import { useOnTurningTrue } from '@/shell/useOnTurningTrue'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { NewestStoryList } from '../../classic/newest/NewestStoryList'
import { NewestTabFocusObserver } from '../../classic/newest/NewestTabFocusObserver'
import { useHighlight } from '../../classic/newest/useHighlight'
import { useNewestStories } from '../../classic/newest/useNewestStories'
import { useNewStoryCount } from '../../classic/newest/useNewStoryCount'

/** The classic interface's tab of all stories, newest first, which offers those that appear meanwhile. */
export default function NewestStoryFeedPage() {
  const { Track, trackEvent } = useTracking({ page: PageTypes.NEWEST }, { dispatchOnMount: true })
  const dispatcher = useDispatcher()
  const isFocused = useIsFocused()
  // Stays true below a story that was opened from here, after which the list must be as it was.
  const isChosenTab = useNavigationState(({ routes, index }) => routes[index].name === 'Newest')
  const feed = useNewestStories()
  const newStoryCount = useNewStoryCount(feed.entries[0], isFocused)
  const highlight = useHighlight(feed.entries[0]?.id)
  const list = useRef<ScrollableList>(null)
  const refresh = useRef<() => void>(undefined)
  const prevNewStoryCount = useRef(0)
  const isRefreshDue = useRef(false)
  const [refusedOffers, setRefusedOffers] = useState(0)
  const { setScrollsToTop, followScroll } = useScrollToTopAfterRefetch(
    list,
    feed.loading,
    isBound => {
      const isDue = isRefreshDue.current
      isRefreshDue.current = false
      if (isDue && isBound) refresh.current?.()
      // Who has read on in the meantime would lose their place.
      else if (isDue) setRefusedOffers(refusedOffers + 1)
      return isDue && isBound
    },
  )

  useEffect(() => {
    dispatcher.setCallback('scroll:Newest', () =>
      list.current?.scrollToOffset({ offset: -100, animated: true }),
    )
  }, [dispatcher])

  const trackRibbon = (name: string) =>
    trackEvent({ name, context: { badge_number: newStoryCount } })
  const onAlertClick = () => {
    prevNewStoryCount.current = 0
    trackRibbon(EventTypes.CLICK_NOTIFICATION_RIBBON)
    highlight.expect(newStoryCount)
    // A list whose next page is on its way refuses to be refreshed.
    isRefreshDue.current = feed.isFetchingMore
    refresh.current?.()
    setScrollsToTop(true)
    dispatcher.dispatch('scroll:Newest')
  }
  const onRefresh = () => {
    prevNewStoryCount.current = 0
    void feed.refresh()
    highlight.suspend()
  }
  const onScroll: FeedListOptions['onScroll'] = event => {
    followScroll(event)
    if (newStoryCount === 0 || prevNewStoryCount.current === newStoryCount) return
    prevNewStoryCount.current = newStoryCount
    trackRibbon(EventTypes.SCROLL_VIEW_NOTIFICATION_RIBBON)
  }
  useOnTurningTrue(isFocused, () => trackEvent())
  useOnTurningTrue(isChosenTab, onAlertClick)

  return (
    <Track>
      <View flex={1}>
        <NewestTabFocusObserver />
        <VideoStoryAnnouncementModal />
        {feed.hasFailed ? (
          <ServerDown loading={feed.loading} onRetry={feed.refresh} />
        ) : (
          <>
            {newStoryCount > 0 && (
              <NewContentRibbon
                // A tap has closed it. Where nothing came of that, it is offered again.
                key={feed.failureCount + refusedOffers}
                label={`Lihat ${newStoryCount} artikel baru`}
                onClick={onAlertClick}
              />
            )}
            <NewestStoryList
              stories={feed.entries}
              loading={feed.loading}
              highlightedStoryCount={highlight.count}
              disableHighlight={highlight.end}
              listViewRef={view => {
                list.current = view
              }}
              setTriggerRefresh={trigger => {
                refresh.current = trigger
              }}
              onRefresh={onRefresh}
              onFetchMore={feed.hasMore ? feed.fetchMore : undefined}
              onScroll={onScroll}
            />
          </>
        )}
        <FeatureWrapper pageType={PageTypes.NEWEST} />
      </View>
    </Track>
  )
}
