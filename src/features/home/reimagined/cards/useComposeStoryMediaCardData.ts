import { type ComponentProps, useState } from 'react'
import type { Media, StoryMini } from '@/core/data/types'
import { getStoryPath, hasDisturbingImage } from '@/core/records/cardRecords'
import { settings } from '@/settings'
import type { HeroMediaCard, ImageMediaCard, MediaCard } from '@/uikit2'
import { chooseStoryMedia } from './chooseStoryMedia'
import { composeAuthor, composeAuthorBadge, isCommunityContent } from './composeAuthor'
import { StoryMediaCardType } from './StoryMediaCardType'

export interface StoryCardOptions {
  /**
   * The layout of the card. By default `chooseCardType` chooses it. `IMAGE_MEDIA_CARD` needs a summary: a story without
   * one gets a `MEDIA_CARD`.
   */
  forceMediaType?: StoryMediaCardType
  /** With `SMALL_HERO_MEDIA_CARD` a hero card is small. The other layouts don't change. */
  forceHeroSize?: StoryMediaCardType
  /** Shows the media of readers' stories, too, which otherwise have only text. */
  forceUgcShowMedia?: boolean
  forceUseCustomTitle?: boolean
  forceUseCustomDescription?: boolean
  hideDate?: boolean
  /** Hides the caption, except on a card without a picture or other media, which would be almost empty. */
  hideCaption?: boolean
  /** The maximum number of lines of the caption. */
  captionLines?: number
  /** Hides the badges that mark a story by a reader or a partner. */
  hideAuthorTypeBadges?: boolean
  hideBadges?: boolean
  /** Set for the cards of `StoriesCarouselView`, whose maximum height would cut off a poll. */
  hidePoll?: boolean
  /** The width for embedded posts. */
  embedMediaWidth?: number
  contentNoPadding?: boolean
  currentRead?: boolean
  hideFooter?: boolean
}

type MediaCardProps = ComponentProps<typeof MediaCard>
type HeroMediaCardProps = ComponentProps<typeof HeroMediaCard>
type ImageMediaCardProps = ComponentProps<typeof ImageMediaCard>

export type StoryMediaCardData =
  | { type: typeof StoryMediaCardType.MEDIA_CARD; props: MediaCardProps }
  | { type: typeof StoryMediaCardType.IMAGE_MEDIA_CARD; props: ImageMediaCardProps }
  | {
      type:
        | typeof StoryMediaCardType.HERO_MEDIA_CARD
        | typeof StoryMediaCardType.SMALL_HERO_MEDIA_CARD
      props: HeroMediaCardProps
    }

/** Chooses the layout of a story's card, and composes its props. */
export function useComposeStoryMediaCardData(
  story: StoryMini,
  options: StoryCardOptions = {},
): StoryMediaCardData {
  // The id, not a boolean, because a recycled row goes on to show another story.
  const [unblurredID, setUnblurredID] = useState<string>()
  return composeStoryMediaCard(story, options, {
    isUnblurred: unblurredID === story.id,
    onShowBlockedMedia: () => setUnblurredID(story.id),
  })
}

const layouts = new WeakMap<StoryMini, string>()

/**
 * The type of the story's card and the placement of its media, as a text. `getRecycleType` adds this text to the row's
 * type, so that a recycled row gets a story with the same layout.
 */
export function getStoryCardLayout(story: StoryMini) {
  let layout = layouts.get(story)
  if (!layout) {
    const card = composeStoryMediaCard(story, {}, { isUnblurred: false, onShowBlockedMedia() {} })
    const media = card.type === StoryMediaCardType.MEDIA_CARD ? card.props.media : undefined
    layout = `${card.type} ${media?.placement}`
    layouts.set(story, layout)
  }
  return layout
}

interface BlurState {
  isUnblurred: boolean
  onShowBlockedMedia: () => void
}

function composeStoryMediaCard(
  story: StoryMini,
  options: StoryCardOptions,
  { isUnblurred, onShowBlockedMedia }: BlurState,
): StoryMediaCardData {
  const { contentNoPadding, hideBadges } = options
  const badges = composeBadges(story, options)
  const media = showsMedia(story, options)
    ? chooseStoryMedia(story, {
        badges,
        hidePoll: options.hidePoll,
        embedMediaWidth: options.embedMediaWidth,
        isBlurred: !isUnblurred && isSensitive(story),
        showPicture:
          options.forceMediaType === StoryMediaCardType.MEDIA_CARD &&
          (options.forceUgcShowMedia || !isCommunityContent(story)),
      })
    : undefined
  const summary = composeSummaryContent(story, options)
  const type = chooseCardType(story, options, {
    hasMedia: Boolean(media),
    hasSummary: Boolean(summary),
  })
  const content = composeContent(
    story,
    type === StoryMediaCardType.MEDIA_CARD && !media ? { ...options, hideCaption: false } : options,
  )
  const commonProps = {
    author: composeAuthor(story),
    to: getStoryPath(story),
    badges,
    onShowBlockedMedia,
  }

  if (type === StoryMediaCardType.MEDIA_CARD) {
    const { appearance, ...cardMedia } = media ?? {}
    const props = { ...commonProps, content, media: media && cardMedia }
    return {
      type,
      props: { ...props, appearance: { contentNoPadding, hideBadges, ...appearance } },
    }
  }

  const lead = story.leadMedia?.[0]
  const imageUrl = lead?.mediaType === 'IMAGE' ? (lead.externalURL ?? '') : placeholderPicture
  if (summary && type === StoryMediaCardType.IMAGE_MEDIA_CARD) {
    const cover = { imageUrl, ratio: getCoverRatio(lead) }
    return {
      type,
      props: { ...commonProps, content: summary, media: cover, appearance: { hideBadges } },
    }
  }

  const isSmall = type === StoryMediaCardType.SMALL_HERO_MEDIA_CARD
  const cover = { imageUrl, size: isSmall ? 'small' : 'large' } as const
  const appearance = { footerPlacement: 'bottom', hideBadges } as const
  return {
    type: isSmall ? type : StoryMediaCardType.HERO_MEDIA_CARD,
    props: { ...commonProps, content, media: cover, appearance },
  }
}

/** By default only stories by readers have no media. With `forceMediaType` only a `MEDIA_CARD` has media. */
function showsMedia(story: StoryMini, { forceMediaType, forceUgcShowMedia }: StoryCardOptions) {
  if (forceMediaType) return forceMediaType === StoryMediaCardType.MEDIA_CARD
  return forceUgcShowMedia || !isCommunityContent(story)
}

function chooseCardType(
  story: StoryMini,
  { forceMediaType, forceHeroSize, forceUgcShowMedia }: StoryCardOptions,
  { hasMedia, hasSummary }: { hasMedia: boolean; hasSummary: boolean },
): StoryMediaCardType {
  const { MEDIA_CARD, IMAGE_MEDIA_CARD, HERO_MEDIA_CARD, SMALL_HERO_MEDIA_CARD } =
    StoryMediaCardType
  if (forceMediaType === MEDIA_CARD) return MEDIA_CARD
  if (forceMediaType === IMAGE_MEDIA_CARD) return hasSummary ? IMAGE_MEDIA_CARD : MEDIA_CARD
  if (!forceMediaType) {
    if (hasMedia || (isCommunityContent(story) && !forceUgcShowMedia)) return MEDIA_CARD
    if (hasSummary) return IMAGE_MEDIA_CARD
    if (story.leadMedia?.[0]?.mediaType !== 'IMAGE') return MEDIA_CARD
  }
  return [forceMediaType, forceHeroSize].includes(SMALL_HERO_MEDIA_CARD)
    ? SMALL_HERO_MEDIA_CARD
    : HERO_MEDIA_CARD
}

const placeholderPicture = `${settings.PUBLIC_CDN_HOST}/zelvar/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_320,ar_1:1/placeholder.jpg`

/** Whether the story's media are blurred until the reader chooses to see them. */
function isSensitive(story: StoryMini) {
  return Boolean(story.isAgeRestrictedContent || hasDisturbingImage(story))
}

function composeBadges(story: StoryMini, options: StoryCardOptions) {
  const badges = new Set<string>()
  // A card with a poll doesn't show the picture that the badge warns of.
  const hasPoll =
    !options.hidePoll && story.storyAddOns?.some(({ object }) => object?.__typename === 'Polling')
  if (!hasPoll && hasDisturbingImage(story)) {
    badges.add('disturbing-image')
  }
  if (story.isAgeRestrictedContent) badges.add('adult-content')
  if (options.currentRead) badges.add('current-read')
  const authorBadge = !options.hideAuthorTypeBadges && composeAuthorBadge(story)
  if (authorBadge) badges.add(authorBadge)
  return badges
}

function composeContent(story: StoryMini, options: StoryCardOptions) {
  const title = (options.forceUseCustomTitle && story.customTitle) || story.title || ''
  const date = composeDate(story, options)
  const caption =
    (options.forceUseCustomDescription && story.customDescription) ||
    story.metaDescription ||
    story.leadText
  if (!caption || options.hideCaption) return { type: 'title', title, date } as const
  return {
    type: 'title-caption',
    title,
    caption: { type: 'raw', content: caption, lines: options.captionLines },
    date,
  } as const
}

function composeSummaryContent(story: StoryMini, options: StoryCardOptions) {
  const { revisedSummaryDocument, generatedSummaryDocument } = story.overviewSummary ?? {}
  const summary = revisedSummaryDocument ?? generatedSummaryDocument
  if (!summary || options.hideCaption) return undefined
  return {
    ...composeContent(story, options),
    type: 'title-caption',
    caption: {
      type: summary.type === 'MARKDOWN' ? 'summary-markdown' : 'summary-raw',
      summary: summary.document ?? '',
    },
  } as const
}

function composeDate({ publishedAt, createdAt }: StoryMini, { hideDate }: StoryCardOptions) {
  const date = publishedAt || createdAt
  return hideDate || !date ? undefined : new Date(date)
}

/** A picture that is wider than high, or whose size is unknown, is cropped to a square. */
function getCoverRatio(picture: Media | undefined): readonly [number, number] {
  const { width, height } = picture ?? {}
  return width && height && width <= height ? [width, height] : [1, 1]
}
