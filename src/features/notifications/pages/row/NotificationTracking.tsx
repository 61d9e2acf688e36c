import type { ReactNode } from 'react'
import type { Notification } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes, NotificationTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { type Tracking, useTracking } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import type { ProfileData } from './generators/generateProfileData'
import { runningNewsOf, type Subject, subjectOf } from './subject'

interface Props {
  notification: Notification
  objectIndex: number
  cardIndex: number
  tab: string
  children: (
    trackOnNavigateTo: (name: string, object: Subject | null) => void,
    trackOnNavigateToAuthor: (profile: ProfileData) => void,
    tracking: Tracking,
  ) => ReactNode
}

/** The tracking context of one row. Also sends its impression. */
export default function NotificationTracking(props: Props) {
  const { notification, objectIndex, cardIndex, tab, children } = props
  const isStory = notification.object?.__typename === 'Story'
  const { trackEvent, Track } = useTracking({
    card: isStory ? CardTypes.STORY_LIST : CardTypes.REGULAR_LIST,
    context: {
      card_position: cardIndex + 1,
      object_position: objectIndex + 1,
      card_name: isStory ? CardNames.REGULAR_STORY : CardNames.NOTIFICATION_CARD,
      notification_id: notification.id,
      notification_type: generateNotificationType(notification),
      tab,
      ...generateAdditionalContext(notification),
    },
  })
  const scrollType =
    tab === 'konten' && !runningNewsOf(notification)
      ? EventTypes.SCROLL_VIEW_STORY
      : EventTypes.SCROLL_VIEW_NOTIFICATION

  return (
    <Track>
      <ScrollTracking id={notification.id} index={objectIndex} scrollType={scrollType}>
        {children(
          (name, object) => trackEvent({ name, context: describe(object) }),
          ({ id, type }) =>
            trackEvent({
              name: EventTypes.CLICK_NOTIFICATION,
              context: { profile_id: id || undefined, profile_type: type },
            }),
          { trackEvent },
        )}
      </ScrollTracking>
    </Track>
  )
}

function describe(object: Subject | null) {
  switch (object?.__typename) {
    case 'Story':
      return { story_id: object.id, story_type: generateStoryTypeFromStoryFragment(object) }
    case 'VideoStory':
      return { video_id: object.id }
    case 'Collection':
      return { additional_info: object.id }
  }
}

// biome-ignore format: a table
const types: [Notification['actionType'], Subject['__typename'], string][] = [
  ['MENTION', 'Comment', NotificationTypes.USER_MENTION_YOU],
  ['LIKE', 'Comment', NotificationTypes.USER_LIKE_YOUR_COMMENT],
  ['LIKE', 'Story', NotificationTypes.USER_LIKE_YOUR_STORY],
  ['COMMENT', 'Story', NotificationTypes.USER_COMMENT_YOUR_STORY],
  ['COMMENT', 'Comment', NotificationTypes.USER_REPLY_YOUR_COMMENT],
  ['FOLLOW', 'User', NotificationTypes.USER_FOLLOW_YOU],
  ['EDITORIAL_STORY_RECOMMENDATION', 'Story', NotificationTypes.PUSH_NOTIFICATION_STORY],
  ['COLLECTION_STORY_NOTIFICATION', 'Story', NotificationTypes.PUSH_NOTIFICATION_COLLECTION_STORY],
  ['CREATE_PUBLISHER_USER_INVITATION', 'PublisherUserInvitation', NotificationTypes.MEMBER_INVITATION],
  ['INVITE_PUBLISHER_OWNER', 'PublisherUserInvitation', NotificationTypes.OWNER_INVITATION],
  ['INVITE_PUBLISHER_WRITER', 'PublisherUserInvitation', NotificationTypes.CONTRIBUTOR_INVITATION],
  ['APPROVE_STORY_PUBLICATION_SUBMISSION', 'StoryPublicationSubmission', NotificationTypes.APPROVE_STORY_PUBLICATION_SUBMISSION],
  ['REJECT_STORY_PUBLICATION_SUBMISSION', 'StoryPublicationSubmission', NotificationTypes.REJECT_STORY_PUBLICATION_SUBMISSION],
  ['RUNNING_NEWS_UPDATE', 'Collection', NotificationTypes.PUSH_NOTIFICATION_BREAKING_NEWS],
]

export const generateNotificationType = (notification: Notification) =>
  types.find(
    ([action, kind]) => action === notification.actionType && subjectOf(notification, kind),
  )?.[2] ?? ''

export function generateAdditionalContext(notification: Notification) {
  const story = subjectOf(notification, 'Story')
  if (story) return storyContext(story.id, story.isShowOnWeb)

  const submission = subjectOf(notification, 'StoryPublicationSubmission')
  if (submission) {
    const { draft, story } = submission
    return draft
      ? storyContext(draft.id, draft.attributes?.isShowOnWeb)
      : storyContext(story?.id ?? ' ', story?.isShowOnWeb)
  }
  const { object } = notification
  return object?.__typename === 'Collection' ? { additional_info: object.id } : {}
}

const storyContext = (id: string, isShowOnWeb?: boolean | null) => ({
  story_id: id,
  story_type: isShowOnWeb === false ? 'mobile' : 'regular',
})
