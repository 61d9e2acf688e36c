import type { QuickStory } from '@/core/data/types'
import { MediaCard } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'
import { StoryCardFooter, type StoryCardFooterProps } from './StoryCardFooter'
import {
  type QuickStoryCardOptions,
  useComposeQuickStoryMediaCard,
} from './useComposeQuickStoryMediaCard'

interface Props {
  quickStory: QuickStory
  options?: QuickStoryCardOptions
  footerConfig?: StoryCardFooterProps['configs']
  index?: number
  trackingData?: CardTrackingData
}

export function QuickStoryCardView({ quickStory, options, footerConfig }: Props) {
  const props = useComposeQuickStoryMediaCard(quickStory, options)
  const footer = options?.hideFooter ? undefined : (
    <StoryCardFooter type="QUICK_STORY" story={quickStory} configs={footerConfig} />
  )
  return <MediaCard {...props} footer={footer} />
}
