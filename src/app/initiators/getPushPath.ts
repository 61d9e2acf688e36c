import { resolveAddress } from '@/core/resolveAddress'
import { NotificationTypes } from '@/tracking/constants'
import { toPendingPath } from './getLinkedPath'

/** The data that the server sends with a notification. All fields are optional. */
export interface PushData {
  object_type?: string
  action_type?: string
  user_slug?: string
  story_slug?: string
  story_type?: string
  action_id?: string
  id?: unknown
  object_id?: string
  collection_slug?: string
  launch_url?: string
}

/** The app's path for a tapped notification, without the leading slash. */
export function getPushPath(data?: PushData | null): string | undefined {
  if (!data) return undefined
  const { path } = resolveAddress(data.launch_url)
  if (path) return toPendingPath(path)
  return pathOfAction(data) || pathOfObject(data)
}

/** For some values of `action_type`, the notification opens another page than the one for its `object_type`. */
function pathOfAction({ action_type, user_slug, story_slug, collection_slug }: PushData) {
  switch (action_type) {
    case 'approveStoryPublicationSubmission':
      return user_slug && story_slug && `${user_slug}/${story_slug}`
    case 'rejectStoryPublicationSubmission':
      return user_slug && `my-content/${user_slug}`
    case 'scheduleStoryPublicationSubmission':
      return 'my-content/scheduled'
    case 'runningNewsUpdate':
      return collection_slug && `breakingnews/${collection_slug}`
  }
}

function pathOfObject(data: PushData) {
  const { object_type, object_id, user_slug, story_slug, action_id } = data
  switch (object_type) {
    case undefined:
      return undefined
    case 'comment':
    case 'pinnedComment':
      return pathOfComment(data)
    case 'story':
      return pathOfStory(data)
    case 'dailyDigest':
      return object_id && `summary/${object_id}?action=push-notification`
    case 'publisherUserInvitation':
      return 'notifications?tab=activity'
    case 'quickStory':
      return story_slug && `quickpost/${story_slug}${highlight(action_id)}`
    default:
      return user_slug
  }
}

function pathOfComment({ user_slug, story_slug, story_type, action_id, id }: PushData) {
  if (!story_slug) return
  if (story_type === 'QUICK_STORY') return `quickpost/${story_slug}${highlight(action_id)}`
  if (!user_slug) return
  const section = story_type === 'VIDEO_STORY' ? 'video' : 'response'
  // The fourth part of the notification's id is the comment's id.
  const commentId = typeof id === 'string' ? id.split('-')[3] : undefined
  return `${user_slug}/${section}/${story_slug}${highlight(commentId)}`
}

function pathOfStory({ user_slug, story_slug, action_type, action_id }: PushData) {
  if (!user_slug || !story_slug) return
  if (action_type === 'comment') return `${user_slug}/response/${story_slug}${highlight(action_id)}`
  const source = `?notification_id=${action_id}&notification_type=${NotificationTypes.PUSH_NOTIFICATION_STORY}`
  return `${user_slug}/${story_slug}${action_id ? source : ''}`
}

const highlight = (commentId?: string) => (commentId ? `?highlighted_comment=${commentId}` : '')
