import type { QuickStory, SnapItem, StoryMini } from '@/core/data/types'

/** The picture of an item in a snap. Undefined if it has none. */
export function getSnapItemImageURL(item: SnapItem['item']) {
  switch (item?.__typename) {
    case 'AudioStory':
    case 'Collection':
    case 'Topic':
      return item.coverMedia?.externalURL
    case 'QuickStory':
      return getQuickStoryPicture(item)
    case 'Story':
      return getStoryPicture(item)
    case 'VideoStory':
      return item.video?.posterMedia?.externalURL
    default:
      return undefined
  }
}

function getQuickStoryPicture({ object }: QuickStory) {
  switch (object?.__typename) {
    case 'Gallery':
      return object.galleryMedias?.[0]?.media?.externalURL
    case 'Media':
      return object.externalURL
    case 'Video':
      return object.posterMedia?.externalURL
    default:
      return undefined
  }
}

function getStoryPicture({ storyAddOns, leadMedia }: StoryMini) {
  const gallery = storyAddOns?.find(({ object }) => object?.__typename === 'Gallery')?.object
  const [first] = (gallery?.__typename === 'Gallery' && gallery.galleryMedias) || []
  if (first) return first.media?.externalURL
  const lead = leadMedia?.[0]
  const hasPicture = lead?.mediaType === 'IMAGE' || lead?.mediaType === 'INTERNAL_VIDEO'
  return hasPicture ? lead.externalURL : undefined
}
