import type { VideoStory } from '@/core/data/types'
import { getOwner, getVideoStoryPath } from '@/core/records/cardRecords'
import { type NewsContentData, NewsContentDataBuilderV2 } from '@/uikit'

/** The content of a video story's card. */
export function contentDataFromVideoStoryFragment(videoStory: VideoStory): NewsContentData {
  const owner = getOwner(videoStory)
  const path = getVideoStoryPath(videoStory)
  return NewsContentDataBuilderV2()
    .setTitle(videoStory.title ?? '')
    .setPath(path)
    .setAuthorPath(path)
    .setAuthorName(owner.name)
    .setAuthorProfilePicture(owner.picture)
    .setSummary(videoStory.caption?.document ?? '')
    .setDate(videoStory.createdAt)
}
