import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getString, setString } from '@/core/data/store'
import { RouteActions } from '@/navigation/routes'
import { settings } from '@/settings'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { getCurrentDate } from '@/shell/sharedUtils'
import { AnnouncementTypes, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { ModalSlider, VideoStoryAnnouncementCard, View } from '@/uikit'
import { ALREADY_OPENED, countBeforeShowing } from './announcementRecord'

const STORAGE_KEY = 'VideoStoryAnnouncement'

const picture = `${settings.PUBLIC_CDN_HOST}/image/upload/v1634025439/${
  settings.RELEASE_STAGE === 'staging' ? '01hxbqhheqaxpcthwc674mph58' : '01hxbqd25nw8bbwkgczwxj7075'
}.jpg`

interface Props {
  /** Added to the context of the announcement's events. */
  trackerContext?: Record<string, unknown>
}

/** Announces the video stories: once a day, at most three times, and not after the reader has opened them. */
export function VideoStoryAnnouncementModal({ trackerContext = { ini: 'aa' } }: Props) {
  const isActive = useFeature().isActive(FeatureFlagConstant.VIDEO_STORY_ANNOUNCEMENT)
  const isFocused = useIsFocused()
  const navigation = use(NavigationContext)
  const { bottom } = useSafeAreaInsets()
  const [isVisible, setIsVisible] = useState(false)
  const { trackEvent } = useTracking({
    card: CardTypes.POPUP,
    context: { announcement_type: AnnouncementTypes.VIDEO_STORY, ...trackerContext },
  })

  const showWhenDue = useEffectEvent(() => {
    const today = getCurrentDate()
    const count = countBeforeShowing(getString(STORAGE_KEY), today)
    if (count === undefined) return
    setIsVisible(true)
    setString(STORAGE_KEY, `${today}:${count + 1}`)
    trackEvent({ name: EventTypes.VIEW_ANNOUNCEMENT })
  })

  useEffect(() => {
    if (!isActive || !isFocused) return
    let timer: ReturnType<typeof setTimeout>
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => showWhenDue(), 200)
    })
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
      setIsVisible(false)
    }
  }, [isActive, isFocused])

  const close = () => {
    trackEvent({ name: EventTypes.CLICK_CLOSE })
    setIsVisible(false)
  }
  const openVideoStories = () => {
    setString(STORAGE_KEY, ALREADY_OPENED)
    trackEvent({ name: EventTypes.CLICK_CTA_BUTTON })
    navigation?.dispatch(RouteActions.push('Video'))
    setIsVisible(false)
  }

  return (
    <ModalSlider
      isVisible={isVisible}
      height="auto"
      onSwipeComplete={close}
      onBackdropPress={close}
    >
      <View paddingBottom={bottom}>
        <VideoStoryAnnouncementCard headerImageSrc={picture} onContinueHandler={openVideoStories} />
      </View>
    </ModalSlider>
  )
}
