import { type ComponentProps, useState } from 'react'
import type { Media, StoryMini } from '@/core/data/types'
import { getStoryPath, hasDisturbingImage } from '@/core/records/cardRecords'
import { settings } from '@/settings'
import type { HeroMediaCard, ImageMediaCard, MediaCard } from '@/uikit2'
import { chooseStoryMedia } from './chooseStoryMedia'
import { composeAuthor, composeAuthorBadge, isCommunityContent } from './composeAuthor'
import { StoryMediaCardType } from './StoryMediaCardType'

export interface StoryCardOptions {
  /** Draws this form whatever the story has to show. */
  forceMediaType?: StoryMediaCardType
  /** The size of a hero card that the story's own content led to. */
  forceHeroSize?: StoryMediaCardType
  /** Readers' stories are shown as texts otherwise. */
  forceUgcShowMedia?: boolean
  forceUseCustomTitle?: boolean
  forceUseCustomDescription?: boolean
  hideDate?: boolean
  /** Only a card with a picture goes without its caption. Without both it would be mostly empty. */
  hideCaption?: boolean
  /** The most that the caption may take. */
  captionLines?: number
  /** The badges that name a reader's or a partner's story. */
  hideAuthorTypeBadges?: boolean
  hideBadges?: boolean
  /** Among cards beside each other a poll would make the whole row as high as itself. */
  hidePoll?: boolean
  /** The room for embedded posts. */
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

/** Chooses the form in which a story is drawn, and what stands in it. */
export function useComposeStoryMediaCardData(
  story: StoryMini,
  options: StoryCardOptions = {},
): StoryMediaCardData {
  // By id, since a recycled row goes on to show another story.
  const [unveiledID, setUnveiledID] = useState<string>()
  return composeStoryMediaCard(story, options, {
    isUnveiled: unveiledID === story.id,
    onShowBlockedMedia: () => setUnveiledID(story.id),
  })
}

const forms = new WeakMap<StoryMini, string>()

/** Cards of one form have the same views, so that a recycled one only changes texts and pictures. */
export function getStoryCardForm(story: StoryMini) {
  let form = forms.get(story)
  if (!form) {
    const card = composeStoryMediaCard(story, {}, { isUnveiled: false, onShowBlockedMedia() {} })
    const media = card.type === StoryMediaCardType.MEDIA_CARD ? card.props.media : undefined
    form = `${card.type} ${media?.placement}`
    forms.set(story, form)
  }
  return form
}

interface Veil {
  isUnveiled: boolean
  onShowBlockedMedia: () => void
}

function composeStoryMediaCard(
  story: StoryMini,
  options: StoryCardOptions,
  { isUnveiled, onShowBlockedMedia }: Veil,
): StoryMediaCardData {
  const { contentNoPadding, hideBadges } = options
  const badges = composeBadges(story, options)
  const media = showsMedia(story, options)
    ? chooseStoryMedia(story, {
        badges,
        hidePoll: options.hidePoll,
        embedMediaWidth: options.embedMediaWidth,
        isBlurred: !isUnveiled && isSensitive(story),
        showPicture:
          options.forceMediaType === StoryMediaCardType.MEDIA_CARD &&
          (options.forceUgcShowMedia || !isCommunityContent(story)),
      })
    : undefined
  const summary = composeSummaryContent(story, options)
  const type = chooseForm(story, options, {
    hasMedia: Boolean(media),
    hasSummary: Boolean(summary),
  })
  const content = composeContent(
    story,
    type === StoryMediaCardType.MEDIA_CARD && !media ? { ...options, hideCaption: false } : options,
  )
  const base = {
    author: composeAuthor(story),
    to: getStoryPath(story),
    badges,
    onShowBlockedMedia,
  }

  if (type === StoryMediaCardType.MEDIA_CARD) {
    const { appearance, ...shown } = media ?? {}
    const props = { ...base, content, media: media && shown }
    return {
      type,
      props: { ...props, appearance: { contentNoPadding, hideBadges, ...appearance } },
    }
  }

  const lead = story.leadMedia?.[0]
  const imageUrl = lead?.mediaType === 'IMAGE' ? (lead.externalURL ?? '') : placeholderPicture
  if (summary && type === StoryMediaCardType.IMAGE_MEDIA_CARD) {
    const cover = { imageUrl, ratio: uprightRatio(lead) }
    return { type, props: { ...base, content: summary, media: cover, appearance: { hideBadges } } }
  }

  const isSmall = type === StoryMediaCardType.SMALL_HERO_MEDIA_CARD
  const cover = { imageUrl, size: isSmall ? 'small' : 'large' } as const
  const appearance = { footerPlacement: 'bottom', hideBadges } as const
  return {
    type: isSmall ? type : StoryMediaCardType.HERO_MEDIA_CARD,
    props: { ...base, content, media: cover, appearance },
  }
}

/** Readers' stories appear as texts unless the place asks otherwise. */
function showsMedia(story: StoryMini, { forceMediaType, forceUgcShowMedia }: StoryCardOptions) {
  if (forceMediaType) return forceMediaType === StoryMediaCardType.MEDIA_CARD
  return forceUgcShowMedia || !isCommunityContent(story)
}

function chooseForm(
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

/** Veiled until the reader asks to see it. */
function isSensitive(story: StoryMini) {
  return Boolean(story.isAgeRestrictedContent || hasDisturbingImage(story))
}

function composeBadges(story: StoryMini, options: StoryCardOptions) {
  const badges = new Set<string>()
  // A poll stands in the place of the picture that the badge warns of.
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

/** A picture wider than high is cut to a square. */
function uprightRatio(picture: Media | undefined): readonly [number, number] {
  const { width, height } = picture ?? {}
  return width && height && width <= height ? [width, height] : [1, 1]
}
