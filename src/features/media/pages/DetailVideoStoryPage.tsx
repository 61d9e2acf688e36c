/*
 * Plays video stories in a full-screen pager, both as a page for a given video and as a tab. The
 * page component fixes the starting video and the feed's description, loads the list and shows
 * WithoutVideos until it is ready. Videos then receives every action of the pager in one handler,
 * which tracks it and carries it out. Each started video is written back to the route's
 * parameters, so what must not follow the current video is kept in state.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useNewestVideoStoryIcon } from '@/navigation/NewestVideoStoryIconContext'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { crashlytics } from '@/platform/crashlytics'
import { useBlackStatusBar } from '@/shell/darkMode/useBlackStatusBar'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { View } from '@/uikit'
import { useAudioInterruption } from './useAudioInterruption'
import { readFeedDescription } from './verticalVideo/readFeedDescription'
import { useURLRefresh } from './verticalVideo/useURLRefresh'
import { useVideoAdSlots } from './verticalVideo/useVideoAds'
import { type NextVideos, useVideoFeed } from './verticalVideo/useVideoFeed'
import { useCommentSheet, useVideoShareSheet } from './verticalVideo/useVideoSheets'
import { VerticalVideoPlayerView } from './verticalVideo/VerticalVideoPlayerView'
import { VideoOnboarding } from './verticalVideo/VideoOnboarding'
import {
  generateTrackContextVideoData,
  type VerticalVideoItem,
  type VideoAction,
  type VideoActionName,
} from './verticalVideo/verticalVideoItem'
import { WithoutVideos } from './verticalVideo/WithoutVideos'

/** Video stories in full screen, one per page. Also the video tab of the classic interface. */
export default function DetailVideoStoryPage() {
  // The same component serves two routes. As a tab it has no starting ID, hides the close button
  // and clears the marker for new videos.
  const isTab = useRoute().name === 'InstantDetailVideoStory'
  const params = useRouteParams<'DetailVideoStory'>()
  const navigation = useStackNavigation()
  // In state, because the route's parameters change with the current video, and the list must stay the same.
  const [startID] = useState(isTab ? '' : params.id)
  // Read once for the same reason: a new description could change the feed under the viewer.
  const [description] = useState(() => readFeedDescription(params.query))
  const { status, videoList, next, retry } = useVideoFeed(description, startID)
  useAudioInterruption()
  useBlackStatusBar()

  const { setAnyNewestVideoStory } = useNewestVideoStoryIcon()
  useEffect(() => {
    if (isTab) setAnyNewestVideoStory(false)
  }, [isTab, setAnyNewestVideoStory])

  // findIndex gives -1 if the video isn't in the list, as with the empty ID of the tab. max(0, -1)
  // then starts at the first video.
  const startIndex = Math.max(
    0,
    videoList.findIndex(({ id }) => id === startID),
  )
  return (
    <Track
      part={{ page: PageTypes.DETAIL_VIDEO_STORY, card: CardTypes.FULL_SCREEN_MODE }}
      dispatchOnMount
    >
      <View flex={1} backgroundColor="black">
        {status === 'ready' ? (
          <VideoOnboarding startItem={videoList[startIndex]}>
            <Videos videoList={videoList} startIndex={startIndex} isTab={isTab} next={next} />
          </VideoOnboarding>
        ) : (
          <WithoutVideos
            status={status}
            hideCloseButton={isTab}
            onRetry={retry}
            onLeave={() => navigation.goBack()}
          />
        )}
      </View>
    </Track>
  )
}

interface VideosProps {
  videoList: VerticalVideoItem[]
  startIndex: number
  isTab: boolean
  next: NextVideos
}

/** The pager, with the handlers for its actions. */
function Videos({ videoList, startIndex, isTab, next }: VideosProps) {
  const navigation = useStackNavigation()
  const params = useRouteParams<'DetailVideoStory'>()
  const { trackEvent } = useTracking()
  // These hooks return a function that opens something along with the element to show. The
  // elements must be rendered next to the pager below.
  const { showComments, commentSheet } = useCommentSheet(videoList)
  const { showShare, shareSheet } = useVideoShareSheet()
  const { refreshURL, debugPanel } = useURLRefresh()
  const adSlots = useVideoAdSlots()

  const { highlightedCommentId } = readFeedDescription(params.query)
  // Reads the current ID without making it a dependency of the effect. Otherwise each swipe, which
  // changes params.id, would open the comments again.
  const showHighlighted = useEffectEvent(() =>
    showComments({ id: params.id, highlightedCommentId }),
  )
  useEffect(() => {
    if (highlightedCommentId) showHighlighted()
  }, [highlightedCommentId])

  const handleAction = ({ actionName, item, currentIndex, currentTime, isLiked }: VideoAction) => {
    const { id } = item
    const videoData = generateTrackContextVideoData(item)
    crashlytics.log(`video_event: ${JSON.stringify({ actionName, currentIndex, videoData })}`)
    // A video that starts or repeats is reported without a time; the other actions carry the
    // current position as video_time.
    const isTimed = actionName !== 'STARTED' && actionName !== 'REPEAT'
    const context = isTimed ? { ...videoData, video_time: currentTime } : videoData
    // With isLiked set, the unlike event is used and the table isn't consulted. Without it, TOGGLE
    // LIKE gives the like event.
    const name = isLiked ? EventTypes.CLICK_UNLIKE_VIDEO_STORY : events[actionName]
    // SHARE and UNAUTHORIZED have no entry in the table, so nothing is tracked for them here.
    if (name) trackEvent({ name, context })

    // Actions without a case, such as PLAYING or WATCHING, end here, as tracking is all they need.
    switch (actionName) {
      case 'UNAUTHORIZED':
        return refreshURL(item)
      case 'STARTED':
        // Keeps the route in step with the visible video. The list isn't affected, because the
        // page holds its starting ID in state.
        return navigation.setParams({ author: item.author.path, id })
      case 'SHOW REPORT':
        return navigation.navigate('Report', { type: 'videoStory', slug: id })
      case 'SHARE':
        // Hands over the tracking context, including the time, so the share sheet can refer to the
        // same moment.
        return showShare({ id, context })
      case 'SHOW COMMENT':
        return showComments({ id })
      case 'CLOSE':
        return navigation.goBack()
    }
  }

  return (
    <>
      <VerticalVideoPlayerView
        initialIndex={startIndex}
        videoList={videoList}
        videoAdsList={adSlots}
        config={{ hideCloseButton: isTab }}
        onActionEventHandler={handleAction}
        onAdsEventHandler={() => {
          // Closing from an ad leaves the page too, but the event has no video data, since the
          // handler gets no item.
          trackEvent({ name: EventTypes.CLICK_CLOSE })
          navigation.goBack()
        }}
        next={next}
      />
      {debugPanel}
      {commentSheet}
      {shareSheet}
    </>
  )
}

/**
 * Partial, because not every action has an event. A lookup can therefore give undefined, which the
 * handler checks before it tracks.
 */
const events: Partial<Record<VideoActionName, string>> = {
  STARTED: EventTypes.VIDEO_VIEW,
  PLAYING: EventTypes.PLAY_VIDEO,
  PAUSED: EventTypes.PAUSE_VIDEO,
  WATCHING: EventTypes.USER_WATCH_VIDEO,
  ENDED: EventTypes.END_OF_VIDEO,
  REPEAT: EventTypes.REPEAT_VIDEO,
  'TOGGLE LIKE': EventTypes.CLICK_LIKE_VIDEO_STORY,
  'SHOW REPORT': EventTypes.CLICK_REPORT_VIDEO,
  CLOSE: EventTypes.CLICK_CLOSE,
  'SHOW COMMENT': EventTypes.CLICK_COMMENT,
}
