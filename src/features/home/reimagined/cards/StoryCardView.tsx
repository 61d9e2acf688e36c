import type { StoryMini } from '@/core/data/types'
import { HeroMediaCard, ImageMediaCard, MediaCard } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'
import { StoryCardFooter, type StoryCardFooterProps } from './StoryCardFooter'
import { StoryMediaCardType } from './StoryMediaCardType'
import { type StoryCardOptions, useComposeStoryMediaCardData } from './useComposeStoryMediaCardData'

export interface StoryCardViewProps {
  story: StoryMini
  options?: StoryCardOptions
  footerConfig?: StoryCardFooterProps['configs']
  index?: number
  trackingData?: CardTrackingData
}

/** The card of a story, in the layout that suits its media. */
export function StoryCardView({ story, options, footerConfig }: StoryCardViewProps) {
  const { type, props } = useComposeStoryMediaCardData(story, options)
  const footer = options?.hideFooter ? undefined : (
    <StoryCardFooter type="STORY" story={story} configs={footerConfig} />
  )
  switch (type) {
    case StoryMediaCardType.MEDIA_CARD:
      return <MediaCard {...props} footer={footer} />
    case StoryMediaCardType.IMAGE_MEDIA_CARD:
      return <ImageMediaCard {...props} footer={footer} />
    default:
      return <HeroMediaCard {...props} footer={footer} />
  }
}
