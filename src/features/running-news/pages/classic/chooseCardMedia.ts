import type { Gallery, Media, QuickStory, StoryMini } from '@/core/data/types'
import { quickStoryMediaToMedia } from '@/features/feed/classic/quickStoryMediaToMedia'

export type ThreadEntry = StoryMini | QuickStory

export type CardImage = Pick<Media, 'id' | 'externalURL' | 'internalTags' | 'width' | 'height'>

export type CardMedia =
  | { type: 'MEDIA'; object: CardImage }
  | { type: 'VIDEO'; object: { id: string } }
  | { type: 'GALLERY'; object: Gallery }
  | { type: 'EMBED_URL'; object: { url: string | null } }

/** The media of a timeline entry, below its text. */
export const chooseCardMedia = (entry: ThreadEntry) =>
  entry.__typename === 'QuickStory' ? getQuickStoryMedia(entry) : getStoryMedia(entry)

function getQuickStoryMedia({ object }: QuickStory): CardMedia | undefined {
  switch (object?.__typename) {
    case 'Media':
      return { type: 'MEDIA', object: quickStoryMediaToMedia(object) }
    case 'Video':
      return { type: 'VIDEO', object }
    case 'Gallery':
      return { type: 'GALLERY', object }
    case 'EmbedURL':
      return { type: 'EMBED_URL', object }
  }
}

function getStoryMedia({
  isAgeRestrictedContent,
  storyAddOns,
  leadMedia,
}: StoryMini): CardMedia | undefined {
  if (isAgeRestrictedContent) return undefined
  for (const { addOnType, object } of storyAddOns ?? []) {
    if (addOnType === 'GALLERY' && object?.__typename === 'Gallery') {
      return { type: 'GALLERY', object }
    }
  }
  const lead = leadMedia?.[0]
  switch (lead?.mediaType) {
    case 'INFOGRAPHIC':
    case 'GIF':
    case 'IMAGE':
      return { type: 'MEDIA', object: lead }
    case 'FACEBOOK_POST':
    case 'INSTAGRAM_POST':
    case 'TWITTER_POST':
    case 'VIDEO':
      return { type: 'EMBED_URL', object: { url: lead.externalURL } }
    case 'INTERNAL_VIDEO':
      return { type: 'VIDEO', object: { id: lead.publicID ?? '' } }
  }
}
