import type { FindCurrentUserNotificationFeedVariables } from '@/core/data/types'

type Variables = FindCurrentUserNotificationFeedVariables
export type Section = NonNullable<Variables['section']>
export type NotificationFilter = NonNullable<Variables['filter']>

/** The number of notifications on one page of the feed. */
export const size = 15

const filters: Record<Section, NotificationFilter> = {
  STORY: {
    types: [
      'EDITORIAL_STORY_RECOMMENDATION',
      'DAILY_DIGEST',
      'COLLECTION_STORY_NOTIFICATION',
      'RUNNING_NEWS_UPDATE',
    ],
  },
  ACTIVITY: {
    types: [
      'PINNED_COMMENT',
      'COMMENT',
      'TOP_COMMENT',
      'LIKE',
      'MENTION',
      'FOLLOW',
      'REPORT',
      'CREATE_PUBLISHER_USER_INVITATION',
      'APPROVE_STORY_PUBLICATION_SUBMISSION',
      'REJECT_STORY_PUBLICATION_SUBMISSION',
      'INVITE_PUBLISHER_OWNER',
      'INVITE_PUBLISHER_WRITER',
      'DELETE_STORY',
      'SCHEDULE_STORY_PUBLICATION_SUBMISSION',
    ],
  },
}

export const getNotificationFilter = (section: Section) => filters[section]

/**
 * The variables of the feed's query. `notificationUpdater` finds the cached feed only if it uses exactly the same ones,
 * including the order of `filter.types`.
 */
export const firstPageOf = (section: Section, filter = filters[section]): Variables => ({
  size,
  cursor: '1',
  cursorType: 'PAGE',
  section,
  filter,
})

export const convertSectionToTabName = (section: Section) =>
  section === 'ACTIVITY' ? 'aktivitas' : 'konten'

export function sectionOfQuery(query: unknown): Section {
  const tabs = new URLSearchParams(typeof query === 'string' ? query : '').getAll('tab')
  return tabs.length === 1 && tabs[0].toLowerCase() === 'activity' ? 'ACTIVITY' : 'STORY'
}
