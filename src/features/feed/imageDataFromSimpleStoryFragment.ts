import type { Media } from '@/core/data/types'
import type { CardDraft, CardStory } from '@/core/records/cardRecords'
import { settings } from '@/settings'
import { matchFacebookURL } from '@/uikit'

export interface CardImageData {
  title: string
  src: string
  width: number
  height: number
  ratio?: string
  mediaType?: string
}

const cdn = settings.PUBLIC_CDN_HOST
const square = 'fl_progressive,fl_lossy,c_fill,q_auto:best,w_320,ar_1:1'
const placeholder = `${cdn}/zelvar/image/upload/${square}/placeholder.jpg`

/** The picture of a story's card. */
export function imageDataFromSimpleStoryFragment(
  record: CardStory | CardDraft,
  fallbackImage?: string | null,
  ratio?: string,
): CardImageData {
  const fallback = { title: '', src: fallbackImage || placeholder, width: 0, height: 0 }
  const headline = 'headline' in record ? record.headline : null
  const lead = record.leadMedia?.[0]

  if (headline?.coverMedia) return { ...pictureOf(headline.coverMedia), ratio }
  if (headline && matchFacebookURL(lead?.externalURL)) return { ...fallback, mediaType: 'IMAGE' }

  const galleryPicture = getGalleryMedia(record)[0]
  if (galleryPicture) {
    const picture = pictureOf(galleryPicture)
    const src = picture.src.replace('/zelvar/', '/')
    return { ...picture, src, mediaType: 'IMAGE', ratio }
  }
  if (!lead?.externalURL) return { ...fallback, ratio }
  if (lead.mediaType !== 'INTERNAL_VIDEO') return { ...pictureOf(lead), ratio }
  return { ...pictureOf(lead), src: `${cdn}/image/poster/${square}/${lead.publicID}.jpg`, ratio }
}

/** The pictures of a record's first gallery. */
export function getGalleryMedia({ storyAddOns }: Pick<CardStory, 'storyAddOns'>): Media[] {
  for (const { object } of storyAddOns ?? []) {
    if (object?.__typename !== 'Gallery') continue
    return object.galleryMedias?.flatMap(({ media }) => media ?? []) ?? []
  }
  return []
}

const pictureOf = ({ externalURL, width, height }: Media) => ({
  title: '',
  src: externalURL ?? '',
  width: width ?? 0,
  height: height ?? 0,
})
