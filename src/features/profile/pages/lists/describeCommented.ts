import type { Comment, CommentNotification } from '@/core/data/types'
import { getStoryPath, getVideoStoryPath } from '@/core/records/cardRecords'

export const NO_PICTURE = 'placeholder.jpg'

/** The title, path and picture of the story (or video, audio) that a comment belongs to. */
export function describeCommented(object: (Comment | CommentNotification)['object']) {
  switch (object?.__typename) {
    case 'Story':
      return {
        title: object.title ?? '',
        path: getStoryPath(object),
        image: object.leadMedia?.[0]?.externalURL ?? '',
      }
    case 'QuickStory': {
      const media = 'object' in object ? object.object : null
      return {
        title: object.title || 'Quick Post',
        path: `/quickpost/${object.slug}`,
        image: (media?.__typename === 'Media' && media.externalURL) || NO_PICTURE,
      }
    }
    case 'VideoStory':
      return {
        title: object.title ?? '',
        path: getVideoStoryPath(object),
        image: object.video?.posterMedia?.externalURL || NO_PICTURE,
      }
    case 'AudioStory':
      return {
        title: object.title ?? '',
        path: `/audio-story/${object.id}`,
        image: object.coverMedia?.externalURL || NO_PICTURE,
      }
    default:
      return { title: 'Story', path: '/', image: NO_PICTURE }
  }
}
