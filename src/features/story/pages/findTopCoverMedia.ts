import type { Gallery, Media } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { asId, asRecord, asRecords } from '@/document/engine/readValue'
import type { StoredDocument } from '@/document/engine/types'
import type { StoryImage } from '@/features/story/render/images/StoryImage'

/** The cover at the top of a story's page. The text below it leaves out the same picture, gallery or video. */
export type TopCoverMediaConfig =
  | { type: 'IMAGE'; media: Media }
  | { type: 'GALLERY'; media: Gallery; allImages: readonly StoryImage[] }
  | { type: 'VIDEO'; media: Media; videoId: string }

/** A story has a cover if its text begins with the title and then the story's own picture, gallery or video. */
export function findTopCoverMedia(
  { leadMedia, storyAddOns }: Pick<LoadedStory, 'leadMedia' | 'storyAddOns'>,
  value: StoredDocument | null,
  allImages: readonly StoryImage[],
  blurredImageIDs?: ReadonlySet<string>,
): TopCoverMediaConfig | undefined {
  const media = leadMedia?.[0]
  const [first, second] = asRecords(asRecord(value?.document)?.nodes)
  if (!media || first?.type !== 'heading-large' || !second) return undefined

  const gallery = storyAddOns?.map(({ object }) => object).find(isGallery)
  if (gallery && second.type === 'gallery') {
    const isBlurred = gallery.galleryMedias?.some(
      ({ media }) => media && blurredImageIDs?.has(media.id),
    )
    return isBlurred ? undefined : { type: 'GALLERY', media: gallery, allImages }
  }
  if (media.mediaType === 'IMAGE' && second.type === 'figure') {
    return showsMedia(second, media) ? { type: 'IMAGE', media } : undefined
  }
  if (media.mediaType === 'INTERNAL_VIDEO' && second.type === 'internal_video') {
    const data = asRecord(second.data)
    const videoId = asId(data?.id)
    if (videoId && isSame(data?.posterMediaID, media.id)) return { type: 'VIDEO', media, videoId }
  }
  return undefined
}

const isGallery = (object: { __typename: string } | null): object is Gallery =>
  object?.__typename === 'Gallery'

/** Always false for a disturbing picture: it is never the cover, because only pictures in the text can be blurred. */
function showsMedia(figure: Readonly<Record<string, unknown>>, media: Media) {
  const data = asRecord(asRecords(figure.nodes).find(({ type }) => type === 'image')?.data)
  const image = asRecord(data?.image)
  if (data?.blur === true) return false
  return isSame(image?.id, media.id) || isSame(image?.externalURL, media.externalURL)
}

/** Two missing values don't match. */
const isSame = (one: unknown, other: unknown) => Boolean(one) && one === other
