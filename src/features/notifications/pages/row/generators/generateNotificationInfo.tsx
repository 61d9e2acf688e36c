import type { Notification } from '@/core/data/types'
import { t } from '@/shell/texts'
import { LabelLink, Text } from '@/uikit'
import { isAction, subjectOf } from '../subject'
import { generateNotificationLink } from './generateNotificationLink'

/** The line with the reason why a post was reported. Null for all other notifications. */
export function generateNotificationInfo(notification: Notification) {
  const reported = subjectOf(notification, 'Story', 'VideoStory', 'Comment')
  if (!reported || !isAction(notification, 'REPORT')) return null
  const { type, description } = notification.actionObject ?? {}
  return (
    <LabelLink to={generateNotificationLink(notification)}>
      <Text>
        {`${t('common:reason', 'Alasan')}: `}
        <Text color="redLight">{type === 'OTHERS' ? description : getReportType(type)}</Text>
      </Text>
    </LabelLink>
  )
}

const reasons: Record<string, string | undefined> = {
  DISCRIMINATION: 'Ethnicity, Religion, Race, Inter-group relations',
  HARMFUL: 'Harmful or dangerous act',
  PORN: 'Pornography',
  OTHERS: 'Others',
  SPAM: 'Spam, Commercial, or Advertising purpose',
  VIOLENT: 'Violent Content',
}

export function getReportType(type?: string | null) {
  const reason = type && reasons[type]
  return reason ? t(`report:report-type.${type.toLowerCase()}.title`, reason) : ''
}
