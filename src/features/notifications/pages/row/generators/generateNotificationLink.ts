import type { CommentNotification, Notification } from '@/core/data/types'
import { getCommentsPath, getStoryPath, getVideoStoryPath } from '@/core/records/cardRecords'
import { runningNewsOf, subjectOf } from '../subject'

/** The path that the row opens. */
export const generateNotificationLink = (notification: Notification) =>
  findPath(notification) || '/404'

function findPath(notification: Notification) {
  const { actionType, actionID, fromUser, toUser } = notification
  const invitation = subjectOf(notification, 'PublisherUserInvitation')
  if (invitation) return `/${invitation.publisherObject?.slug ?? ''}`

  const comment = subjectOf(notification, 'Comment')
  const content = subjectOf(notification, 'Story', 'VideoStory')
  const contentPath =
    content && (content.__typename === 'Story' ? getStoryPath(content) : getVideoStoryPath(content))

  switch (actionType) {
    case 'LIKE':
    case 'REPORT':
      return contentPath ?? pathOfComment(comment)
    case 'MENTION':
      return pathOfComment(comment)
    case 'COMMENT':
      return content ? pathOfComments(content, actionID) : pathOfComment(comment)
    case 'PINNED_COMMENT':
      return pathOfComment(subjectOf(notification, 'PinnedComment')?.pinnedObject)
    case 'EDITORIAL_STORY_RECOMMENDATION':
    case 'COLLECTION_STORY_NOTIFICATION':
    case 'EDITORS_PICK':
    case 'DELETE_STORY':
      return contentPath
    case 'FOLLOW':
      return subjectOf(notification, 'User') && fromUser && `/${fromUser.username}`
    case 'APPROVE_STORY_PUBLICATION_SUBMISSION': {
      const submission = subjectOf(notification, 'StoryPublicationSubmission')
      return submission && getStoryPath({ author: toUser, slug: submission.story?.slug ?? '' })
    }
    case 'REJECT_STORY_PUBLICATION_SUBMISSION':
      return '/my-content/rejected'
    case 'SCHEDULE_STORY_PUBLICATION_SUBMISSION':
      return '/my-content/scheduled'
    case 'RUNNING_NEWS_UPDATE': {
      const thread = runningNewsOf(notification)
      return thread && `/breakingnews/${thread.slug}`
    }
  }
}

const pathOfComment = (comment?: CommentNotification | null) =>
  comment && pathOfComments(comment.object, comment.id)

type Commented =
  | ({ __typename: 'Story' } & Parameters<typeof getCommentsPath>[0])
  | ({ __typename: 'VideoStory' } & Parameters<typeof getVideoStoryPath>[0])
  | CommentNotification['object']

function pathOfComments(content: Commented, commentID: string | null) {
  const highlight = commentID ? `?highlighted_comment=${commentID}` : ''
  switch (content?.__typename) {
    case 'Story':
      return getCommentsPath(content) + highlight
    case 'VideoStory':
      return getVideoStoryPath(content) + highlight
    case 'QuickStory':
      return `/quickpost/${content.slug}${highlight}`
    case 'AudioStory':
      return `/audio-story/${content.id}`
  }
}
