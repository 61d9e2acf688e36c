import { type ReactNode, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { VideoStoryOnboardingCard } from '@/uikit'
import { generateTrackContextVideoData, type VerticalVideoItem } from './verticalVideoItem'

const STORAGE_KEY = 'VideoStoryOnboardingStatus'

interface Props {
  startItem: VerticalVideoItem
  children: ReactNode
}

/**
 * Renders its children once the reader has seen the explanation of the controls. Without the feature flag
 * `VIDEO_STORY_ONBOARDING` it renders them at once.
 */
export function VideoOnboarding({ startItem, children }: Props) {
  const isEnabled = useFeature().isActive(FeatureFlagConstant.VIDEO_STORY_ONBOARDING)
  const [isDone, setDone] = useState(() => getString(STORAGE_KEY) === '1')
  const finish = () => {
    setString(STORAGE_KEY, '1')
    setDone(true)
  }
  return isEnabled && !isDone ? <Card item={startItem} onContinue={finish} /> : children
}

function Card({ item, onContinue }: { item: VerticalVideoItem; onContinue: () => void }) {
  const { trackEvent } = useTracking(
    { name: EventTypes.VIEW_ONBOARDING, context: generateTrackContextVideoData(item) },
    { dispatchOnMount: true },
  )
  return (
    <VideoStoryOnboardingCard
      backgroundImageSrc={item.coverPath}
      onContinueHandler={() => {
        trackEvent({ name: EventTypes.CLICK_BUTTON_ONBOARDING })
        onContinue()
      }}
    />
  )
}
