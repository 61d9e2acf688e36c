import type { Notification } from '@/core/data/types'

export type Subject = NonNullable<Notification['object']>
export type SubjectOf<Kind> = Extract<Subject, { __typename: Kind }>

const objectTypes: Record<Subject['__typename'], Notification['objectType']> = {
  Collection: 'COLLECTION',
  Comment: 'COMMENT',
  DailyDigest: 'DAILY_DIGEST',
  PinnedComment: 'PINNED_COMMENT',
  PublisherUser: 'PUBLISHER_USER',
  PublisherUserInvitation: 'PUBLISHER_USER_INVITATION',
  QuickStory: 'QUICK_STORY',
  ScheduledDraft: 'SCHEDULED_DRAFT',
  Story: 'STORY',
  StoryPublicationSubmission: 'STORY_PUBLICATION_SUBMISSION',
  User: 'USER',
  VideoStory: 'VIDEO_STORY',
}

/** The notification's object, if it has one of these types and `objectType` matches. */
export function subjectOf<Kind extends Subject['__typename']>(
  { object, objectType }: Notification,
  ...kinds: Kind[]
) {
  const isMatch = kinds.some(
    kind => object?.__typename === kind && objectTypes[kind] === objectType,
  )
  return isMatch ? (object as SubjectOf<Kind>) : undefined
}

export const isAction = ({ actionType }: Notification, ...actions: Notification['actionType'][]) =>
  actions.includes(actionType)

/** Stories, videos and comments can be liked, commented on and reported. */
export const isAboutPost = ({ objectType }: Notification) =>
  objectType === 'STORY' || objectType === 'VIDEO_STORY' || objectType === 'COMMENT'

export const isReport = (notification: Notification) =>
  isAction(notification, 'REPORT') && isAboutPost(notification)

export const isInvitation = (notification: Notification) =>
  notification.objectType === 'PUBLISHER_USER_INVITATION' &&
  isAction(
    notification,
    'CREATE_PUBLISHER_USER_INVITATION',
    'INVITE_PUBLISHER_OWNER',
    'INVITE_PUBLISHER_WRITER',
  )

export const runningNewsOf = (notification: Notification) =>
  isAction(notification, 'RUNNING_NEWS_UPDATE') ? subjectOf(notification, 'Collection') : undefined
