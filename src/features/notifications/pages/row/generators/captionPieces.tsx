import type { ReactNode } from 'react'
import type { Notification } from '@/core/data/types'
import { CommentNotifItem, Text } from '@/uikit'
import { isAction, subjectOf } from '../subject'

interface Props {
  notification: Notification
  captionText: string
}

export const Medium = ({ children }: { children?: ReactNode }) => (
  <Text fontWeight="medium">{children}</Text>
)

export const Bold = ({ children }: { children?: ReactNode }) => (
  <Text fontWeight="bold">{children}</Text>
)

/** The reporter is never named. */
export const CaptionWithReport = (props: { captionText: string; contentText: ReactNode }) => (
  <Text>
    <Medium>Seseorang </Medium>
    {props.captionText}: {props.contentText}
  </Text>
)

export const CaptionWithStoryTitle = ({ notification, captionText }: Props) => (
  <Text>
    <Medium>{notification.fromUser?.name}</Medium> {captionText}:{' '}
    <Medium>{subjectOf(notification, 'Story', 'VideoStory')?.title}</Medium>
  </Text>
)

export function CaptionWithComment({ notification, captionText }: Props) {
  const pin = subjectOf(notification, 'PinnedComment')
  const comment = pin?.pinnedObject ?? subjectOf(notification, 'Comment')
  if (!comment) return null
  const { document, deletedAt } = comment
  const quoted =
    deletedAt && !pin ? 'Komentar Dihapus' : <CommentNotifItem value={document?.document} />
  return (
    <Text>
      <Medium>{pin?.pinnedBy === 'ADMIN' ? 'Admin lorvanta' : notification.fromUser?.name}</Medium>{' '}
      {captionText}
      {document?.type === 'SLATEJS' && <Text>: "{quoted}"</Text>}
    </Text>
  )
}

export function CaptionWithStoryPublicationSubmission({
  notification,
}: Pick<Props, 'notification'>) {
  const submission = subjectOf(notification, 'StoryPublicationSubmission')
  if (!submission) return null
  const title = <Bold>{submission.draft?.title || submission.story?.title}</Bold>
  return isAction(notification, 'APPROVE_STORY_PUBLICATION_SUBMISSION') ? (
    <Text>Selamat konten kamu {title} berhasil di-publish </Text>
  ) : (
    <Text>Konten kamu {title} ditolak, perbaiki sekarang </Text>
  )
}
