import type { SnapItem, StoryMini } from '@/core/data/types'
import { hasDisturbingImage } from '@/core/records/cardRecords'

export type SnapObject = SnapItem['item']

/** The facts that decide how a story is rendered in a snap. */
export function readSnapStory(story: StoryMini) {
  const addOns = story.storyAddOns?.map(({ object }) => object) ?? []
  const lead = story.leadMedia?.[0]
  const isDisturbing = hasDisturbingImage(story)
  return {
    isReaderWritten: !story.publisher && !story.author?.isInternal,
    poll: addOns.find(object => object?.__typename === 'Polling'),
    gallery: addOns.find(object => object?.__typename === 'Gallery'),
    videoID: lead?.mediaType === 'INTERNAL_VIDEO' ? (lead.publicID ?? '') : undefined,
    isDisturbing,
    warnings: [
      ...(story.isAgeRestrictedContent ? ['18+'] : []),
      ...(isDisturbing ? ['Disturbing Image'] : []),
    ],
  }
}

/**
 * Whether the item's picture is sharp in the background. That is so only for a plain story of a newsroom. All other
 * pictures are blurred.
 */
export function hasSharpBackground(object: SnapObject) {
  if (object?.__typename !== 'Story') return false
  const { isReaderWritten, poll, gallery, videoID, warnings } = readSnapStory(object)
  return !isReaderWritten && !poll && !gallery && videoID === undefined && warnings.length === 0
}
