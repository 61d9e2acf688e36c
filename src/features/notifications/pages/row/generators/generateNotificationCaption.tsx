import type { ReactNode } from 'react'
import type { Notification } from '@/core/data/types'
import { getOwner } from '@/core/records/cardRecords'
import { Trans, t } from '@/shell/texts'
import { CommentNotifItem, formatDateTime, Text } from '@/uikit'
import { mapPublisherMembershipStatus } from '../../../mapPublisherMembershipStatus'
import { isAction, isInvitation, runningNewsOf, type SubjectOf, subjectOf } from '../subject'
import {
  Bold,
  CaptionWithComment,
  CaptionWithReport,
  CaptionWithStoryPublicationSubmission,
  CaptionWithStoryTitle,
  Medium,
} from './captionPieces'

/** The texts that say what somebody did, by `actionType` and `objectType`: the translation key and the default text. */
// biome-ignore format: a table
const actionTexts: Record<string, [string, string] | undefined> = {
  'REPORT STORY': ['notification:report-on-your-story-caption', 'melaporkan konten kamu'],
  'REPORT VIDEO_STORY': ['notification:report-on-your-video-story-caption', 'melaporkan video kamu'],
  'REPORT COMMENT': ['notification:report-on-your-comment-caption', 'melaporkan komentar kamu'],
  'PINNED_COMMENT PINNED_COMMENT': ['notification:pin-your-comment', 'memberi pin komentar kamu'],
  'MENTION COMMENT': ['notification:mention-you-in-comment-caption', 'menyebut nama kamu dalam komentarnya'],
  'LIKE COMMENT': ['notification:like-your-comment-caption', 'menyukai komentar kamu'],
  'LIKE STORY': ['notification:like-your-story-caption', 'menyukai story kamu'],
  'LIKE VIDEO_STORY': ['notification:like-your-video-story-caption', 'menyukai video kamu'],
  'COMMENT STORY': ['notification:comment-on-your-story-caption', 'mengomentari story kamu'],
  'COMMENT VIDEO_STORY': ['notification:comment-on-your-video-story-caption', 'mengomentari video kamu'],
  'COMMENT COMMENT': ['comment:reply-to-your-comment', 'membalas komentar kamu'],
}

const [regular, medium] = [<Text key="regular" />, <Medium key="medium" />]

/** The text of the row. Undefined for a kind that the app doesn't know. */
export function generateNotificationCaption(notification: Notification): ReactNode {
  const { actionType, objectType, fromUser } = notification
  const actionText = actionTexts[`${actionType} ${objectType}`]
  if (actionText) return describeAction(notification, t(...actionText))
  if (isInvitation(notification)) return describeInvitation(notification)
  const story = subjectOf(notification, 'Story')
  if (story) return describeStory(notification, story)

  switch (actionType) {
    case 'FOLLOW':
      return (
        subjectOf(notification, 'User') && (
          <Text>
            <Medium>{fromUser?.name}</Medium>{' '}
            {t('notification:started-following-you-caption', 'mulai mengikuti kamu')}
          </Text>
        )
      )
    case 'APPROVE_STORY_PUBLICATION_SUBMISSION':
    case 'REJECT_STORY_PUBLICATION_SUBMISSION':
      return <CaptionWithStoryPublicationSubmission notification={notification} />
    case 'SCHEDULE_STORY_PUBLICATION_SUBMISSION':
      return describeSchedule(notification)
    case 'RUNNING_NEWS_UPDATE':
      return describeRunningNews(notification)
  }
}

function describeAction(notification: Notification, captionText: string) {
  const content = subjectOf(notification, 'Story', 'VideoStory')
  if (!isAction(notification, 'REPORT')) {
    const Caption = content ? CaptionWithStoryTitle : CaptionWithComment
    return <Caption notification={notification} captionText={captionText} />
  }
  const comment = subjectOf(notification, 'Comment')
  const reported = content ? (
    <Bold>{content.title}</Bold>
  ) : (
    comment && <CommentNotifItem value={comment.document?.document} />
  )
  return reported && <CaptionWithReport captionText={captionText} contentText={reported} />
}

function describeStory({ actionType }: Notification, story: SubjectOf<'Story'>) {
  const title = story.title ?? ''
  switch (actionType) {
    case 'EDITORIAL_STORY_RECOMMENDATION':
      return (
        <Trans
          i18nKey="notification:author-publish-story-caption"
          defaults="<0>{{authorTitle}}</0><1> menerbitkan story </1><2>{{notificationTitle}}</2>"
          values={{ authorTitle: getOwner(story).name, notificationTitle: title }}
          components={[medium, regular, medium]}
        />
      )
    case 'COLLECTION_STORY_NOTIFICATION':
      return (
        <Trans
          i18nKey="notification:followed-story-caption"
          defaults="<0>Baca </0><1>{{storyName}}</1><2> dari koleksi </2><3>{{collectionName}}</3>"
          values={{ storyName: title, collectionName: story.collection?.title ?? '' }}
          components={[regular, medium, regular, medium]}
        />
      )
    case 'EDITORS_PICK':
      return `Selamat! ${t('notification:editors-pick-caption', 'Tulisan kamu menjadi pilihan redaksi lorvanta')}`
    case 'DELETE_STORY':
      return describeDeletion(story)
  }
}

function describeDeletion({ deletionInfo, publisher }: SubjectOf<'Story'>) {
  switch (deletionInfo?.deleterType) {
    case 'INTERNAL_LORVANTA':
      return 'Salah satu kontenmu dihapus oleh Tim lorvanta karena melanggar Panduan Komunitas Lorvanta'
    case 'PUBLISHER_WRITER':
      return `Salah satu kontenmu dihapus oleh Tim Editor ${publisher?.name ?? '-'} (${deletionInfo.deletedBy?.name ?? ''})`
  }
}

function describeInvitation(notification: Notification) {
  const invitation = subjectOf(notification, 'PublisherUserInvitation')
  if (!invitation) return
  return (
    <Text>
      {t('notification:invited-to-publisher-as', {
        defaultValue: 'Kamu terpilih sebagai\u00A0{{type}}',
        type: mapPublisherMembershipStatus(invitation.level, t),
      })}
      <Bold> {invitation.publisherObject?.name} </Bold>
    </Text>
  )
}

function describeSchedule(notification: Notification) {
  const { draft, story, schedule } = subjectOf(notification, 'ScheduledDraft') ?? {}
  const text = draft ?? story
  if (!text) return
  const time = formatDateTime(schedule?.scheduledFor)
  return `Konten kamu ${text.title ?? ''} dijadwalkan tayang pada ${time} WIB`
}

function describeRunningNews(notification: Notification) {
  const thread = runningNewsOf(notification)
  if (!thread) return
  return (
    <Trans
      i18nKey="notification:followed-breaking-news-caption"
      defaults="<0>Temukan update terbaru soal </0><1>{{collectionTitle}}</1><2> di lorvanta BREAKING NEWS</2>"
      values={{ collectionTitle: thread.title ?? '' }}
      components={[regular, medium, regular]}
    />
  )
}
