import type { VideoStory } from '@/core/data/types'
import { getOwner, getOwnerSlug } from '@/core/records/cardRecords'
import type { useUikit } from '@/uikit'

type ToCDN = ReturnType<typeof useUikit>['toCDN']

export type VerticalVideoItem = ReturnType<typeof generateVideoVerticalData>

export function generateVideoVerticalData(story: VideoStory, toCDN: ToCDN, readerID?: string) {
  const { video, statistic } = story
  const owner = getOwner(story)
  return {
    id: story.id,
    title: story.title ?? '',
    description: composeDescription(story),
    duration: video?.duration ?? 0,
    date: story.createdAt,
    /** The URL of the video file. */
    path: video?.url ?? '',
    coverPath: toCDN(video?.posterMedia?.externalURL, 'best', 720, [9, 16]),
    isPortrait: video?.orientation !== 'LANDSCAPE',
    statistic: { likeCount: statistic?.likeCount ?? 0, commentCount: statistic?.commentCount ?? 0 },
    author: {
      name: owner.name,
      profilePicture: owner.picture && toCDN(owner.picture, 'best', 64, [1, 1]),
      path: getOwnerSlug(story),
      isVerified: owner.isVerified,
      isPublisher: Boolean(story.publisher),
    },
    videoID: video?.id ?? '',
    isSelf: readerID !== undefined && readerID === story.author?.id,
    isPinned: Boolean(story.isPinned),
  }
}

export const generateTrackContextVideoData = (item: VerticalVideoItem) => ({
  video_id: item.videoID,
  video_story_id: item.id,
  like_count: item.statistic.likeCount,
  comment_count: item.statistic.commentCount,
  duration: item.duration,
  pin_story: item.isPinned ? 'yes' : 'no',
})

function composeDescription({ caption, hashtags }: VideoStory) {
  const tags = [
    hashtags?.priorityHashtag,
    hashtags?.programHashtag,
    hashtags?.episodeHashtag,
    hashtags?.clusterHashtag,
    hashtags?.buildingBlockHashtag,
    hashtags?.additionalHashtags,
  ]
  return [caption?.document, tags.filter(Boolean).join(' ')].filter(Boolean).join('\n\n')
}

export type VideoActionName =
  | 'UNAUTHORIZED'
  | 'STARTED'
  | 'PLAYING'
  | 'PAUSED'
  | 'WATCHING'
  | 'ENDED'
  | 'REPEAT'
  | 'TOGGLE LIKE'
  | 'SHOW REPORT'
  | 'SHARE'
  | 'CLOSE'
  | 'SHOW COMMENT'

/**
 * Only the result of "UNAUTHORIZED" is used: a promise that settles when the request for a new video URL has ended.
 */
export type ActionResult = unknown

export interface VideoAction {
  actionName: VideoActionName
  item: VerticalVideoItem
  currentIndex: number
  /** In whole seconds. */
  currentTime: number
  /** Only for "TOGGLE LIKE": the state before the tap. */
  isLiked?: boolean
}
