import type { ComponentProps } from 'react'
import type { QuickStory } from '@/core/data/types'
import { isDisturbingImage } from '@/core/records/cardRecords'
import { QuickStorySlateRenderer } from '@/features/running-news/QuickStorySlateRenderer'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import { GalleryView } from '@/features/story/render/uikit2/GalleryView'
import { ImageCoverMedia, type MediaCard } from '@/uikit2'
import { composeAuthor, composeAuthorBadge } from './composeAuthor'
import { hasDisturbingPicture, hasEnoughPictures } from './galleryPictures'
import { InternalVideoPlayer } from './InternalVideoPlayer'
import type { StoryCardOptions } from './useComposeStoryMediaCardData'

export type QuickStoryCardOptions = Pick<
  StoryCardOptions,
  'hideDate' | 'hideCaption' | 'embedMediaWidth' | 'contentNoPadding' | 'currentRead' | 'hideFooter'
> & {
  /** The ratio of a single picture. */
  coverRatio?: ComponentProps<typeof ImageCoverMedia>['media']['ratio']
}

type MediaCardProps = ComponentProps<typeof MediaCard>

export function useComposeQuickStoryMediaCard(
  quickStory: QuickStory,
  options: QuickStoryCardOptions = {},
): MediaCardProps {
  const badges = composeBadges(quickStory, options)
  return {
    author: composeAuthor(quickStory),
    to: `/quickpost/${quickStory.slug}`,
    badges,
    content: composeContent(quickStory, options),
    media: composeMedia(quickStory, badges, options),
    appearance: {
      contentNoPadding: options.contentNoPadding,
      disableDisturbingCoverMedia: Boolean(getGallery(quickStory)),
    },
  }
}

function composeBadges(quickStory: QuickStory, { currentRead }: QuickStoryCardOptions) {
  const badges = new Set<string>()
  if (currentRead) badges.add('current-read')
  const authorBadge = composeAuthorBadge(quickStory)
  if (authorBadge) badges.add(authorBadge)
  if (isDisturbing(quickStory)) badges.add('disturbing-image')
  return badges
}

function isDisturbing({ object }: QuickStory) {
  if (object?.__typename === 'Gallery') return hasDisturbingPicture(object)
  return object?.__typename === 'Media' && isDisturbingImage(object)
}

function composeContent(
  { title, hideTitle, document, createdAt }: QuickStory,
  { hideDate, hideCaption }: QuickStoryCardOptions,
): MediaCardProps['content'] {
  const date = hideDate || !createdAt ? undefined : new Date(createdAt)
  if (!document || hideCaption) return { type: 'title', title: title ?? '', date }
  if (title && !hideTitle) {
    const component = <QuickStorySlateRenderer document={document.document} />
    return { type: 'title-caption', title, caption: { type: 'slate', component }, date }
  }
  const component = (
    <QuickStorySlateRenderer document={document.document} appearance={smallParagraphs} />
  )
  return { type: 'caption', caption: { type: 'slate', component }, date }
}

const smallParagraphs = { paragraphFontSize: 'small' } as const

/** The object's gallery, if it has enough pictures for `GalleryView`. Otherwise the card shows its first picture. */
function getGallery({ object }: QuickStory) {
  return object?.__typename === 'Gallery' && hasEnoughPictures(object) ? object : undefined
}

function composeMedia(
  quickStory: QuickStory,
  badges: MediaCardProps['badges'],
  { embedMediaWidth, coverRatio = [16, 9] }: QuickStoryCardOptions,
): MediaCardProps['media'] {
  const { object } = quickStory
  const cover = (imageUrl: string | null | undefined) => ({
    component: (
      <ImageCoverMedia media={{ imageUrl: imageUrl ?? '', ratio: coverRatio }} badges={badges} />
    ),
    placement: 'bottom' as const,
  })
  switch (object?.__typename) {
    case 'EmbedURL':
      return {
        component: getEmbedMedia(object.url ?? '', embedMediaWidth),
        placement: 'bottom',
        hasOwnClickHandler: true,
      }
    case 'Video':
      return {
        component: (
          <InternalVideoPlayer key={object.id} videoID={object.id} configs={{ autoPlay: false }} />
        ),
        placement: 'bottom',
        hasOwnClickHandler: true,
      }
    case 'Media':
      return cover(object.externalURL)
    case 'Gallery': {
      if (getGallery(quickStory)) {
        return {
          component: <GalleryView gallery={object} shouldBlurImage={isDisturbing(quickStory)} />,
          placement: 'top',
        }
      }
      const first = object.galleryMedias?.[0]?.media
      return first ? cover(first.externalURL) : undefined
    }
  }
}
