import type { ComponentProps } from 'react'
import type { VideoStory } from '@/core/data/types'
import { getVideoStoryPath } from '@/core/records/cardRecords'
import type { HeroMediaCard } from '@/uikit2'
import { composeAuthor, composeAuthorBadge } from './composeAuthor'

export interface VideoStoryCardOptions {
  /** Default "large". */
  size?: 'small' | 'half' | 'large'
  hideBadges?: boolean
  hideCaption?: boolean
  hideFooter?: boolean
}

export function useComposeVideoStoryMediaCardData(
  videoStory: VideoStory,
  { size = 'large', hideBadges = false, hideCaption }: VideoStoryCardOptions = {},
): ComponentProps<typeof HeroMediaCard> {
  const { title, createdAt, caption, video } = videoStory
  const badge = composeAuthorBadge(videoStory)
  const text = caption?.type === 'RAW' && !hideCaption ? caption.document : undefined
  const heading = { title: title ?? '', date: createdAt ? new Date(createdAt) : undefined }
  return {
    author: composeAuthor(videoStory),
    to: getVideoStoryPath(videoStory),
    badges: new Set(badge ? [badge] : []),
    content: text
      ? { ...heading, type: 'title-caption', caption: { content: text } }
      : { ...heading, type: 'title' },
    media: {
      imageUrl: video?.posterMedia?.externalURL ?? '',
      size,
      isVideoCover: true,
    },
    appearance: { footerPlacement: 'right', hideBadges },
  }
}
