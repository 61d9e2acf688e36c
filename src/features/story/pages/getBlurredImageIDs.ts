import { MediaInternalTags } from '@/core/data/schemaTypes'
import { hasDisturbingImage } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { asId, asRecord, asRecords } from '@/document/engine/readValue'
import type { StoredDocument } from '@/document/engine/types'

type TaggedStory = Pick<LoadedStory, 'internalTags' | 'storyAddOns'>
type Fields = Readonly<Record<string, unknown>>

/**
 * The ids of a story's disturbing pictures: those that its writer has marked and, if `story` is given, all pictures of
 * its disturbing galleries. A gallery is disturbing if the story, or one of the pictures in the gallery, has that tag.
 */
export function getBlurredImageIDs(
  value: StoredDocument | null | undefined,
  story?: TaggedStory,
): ReadonlySet<string> {
  const ids = asRecords(asRecord(value?.document)?.nodes).flatMap(node => {
    if (node.type === 'gallery')
      return story ? getBlurredIDsOfGallery(asRecord(node.data), story) : []
    const data = asRecord(asRecords(node.nodes)[0]?.data)
    return (data?.blur === true && asId(asRecord(data.image)?.id)) || []
  })
  return new Set(ids)
}

function getBlurredIDsOfGallery(block: Fields | undefined, story: TaggedStory) {
  // The text contains a copy of the gallery. If a picture was marked as disturbing after that copy was made, only the
  // gallery in `storyAddOns` has the mark.
  const addOn = story.storyAddOns?.find(
    ({ object }) => asRecord(object)?.id === asId(block?.galleryID),
  )
  const pictures = [block, asRecord(addOn?.object)]
    .flatMap(gallery => asRecords(gallery?.galleryMedias))
    .map(({ media }) => asRecord(media) ?? {})
  const isDisturbing =
    hasDisturbingImage(story) ||
    pictures.some(
      ({ internalTags }) =>
        Array.isArray(internalTags) && internalTags.includes(MediaInternalTags.IS_DISTURBING),
    )
  return isDisturbing ? pictures.flatMap(({ id }) => asId(id) ?? []) : []
}
