import { useState } from 'react'
import type { QuickStory, StorySimple } from '@/core/data/types'
import { shareToWhatsapp } from '@/features/sharing/directShareHandler'
import { failedToShare } from '@/features/sharing/slider/failedToShare'
import type { ClassicShareKey } from '@/features/sharing/slider/useGetShareItem'
import { useShareSlider, usualShareKeys } from '@/features/sharing/slider/useShareSlider'
import { describeForBar, generateShareDefaultData } from '@/features/sharing/taggedShareData'
import { generateShareID } from '@/shell/sharedUtils'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { BarButton } from './BarButton'

interface Props {
  story: StorySimple | QuickStory
}

export function ShareStoryButton({ story }: Props) {
  const { trackEvent } = useTracking()
  const [shareID, setShareID] = useState('')
  const track = (name: string, context = {}) =>
    trackEvent({ name, context: { share_id: shareID, ...context } })
  const getData = (medium?: string) =>
    generateShareDefaultData(describeForBar(story), shareID, medium)

  const hasCard = story.__typename !== 'QuickStory'
  const slider = useShareSlider({
    getData,
    config: hasCard ? keysWithInstagram : usualShareKeys,
    card: hasCard
      ? { type: 'STORY', slug: story.slug, shareUrl: getData('instagram-story').url }
      : undefined,
    staysOpen: true,
    onPhoneSheet: () => track(EventTypes.CLICK_MORE_SHARE_OPTIONS),
    onShare: medium => track(EventTypes.CLICK_SHARE, { medium }),
    onCopy: () => track(EventTypes.CLICK_COPY_TO_CLIPBOARD),
    onFailure: failedToShare,
  })
  const open = () => {
    const id = generateShareID()
    track(EventTypes.CLICK_SHOW_SHARE, { share_id: id })
    setShareID(id)
    slider.showModalSlider()
  }

  return (
    <>
      <BarButton qaTag="btn-share" icon="send" tintColor="primary" onPress={open} />
      {slider.shareModalSlider}
      {slider.instagramStoriesShareModalSlider}
    </>
  )
}

const keysWithInstagram = new Set<ClassicShareKey>(['INSTAGRAM', ...usualShareKeys])

export function QuickShareStoryButton({ story }: Props) {
  const { trackEvent } = useTracking()
  const shareNow = () => {
    const shareID = generateShareID()
    const context = { medium: 'whatsapp', share_id: shareID }
    shareToWhatsapp(generateShareDefaultData(describeForBar(story), shareID, 'whatsapp'), () =>
      trackEvent({ name: EventTypes.CLICK_QUICK_SHARE, context }),
    ).catch(failedToShare)
  }
  return (
    <BarButton qaTag="btn-whatsapp-quick-share" icon="sosmed-whatsapp-green" onPress={shareNow} />
  )
}
