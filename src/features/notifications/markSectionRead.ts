import type { ApolloCache, ApolloClient, ErrorPolicy } from '@apollo/client'
import type {
  FindCurrentUserNotificationFeedIsSeen,
  FindCurrentUserUnreadNotificationCountV2,
  UnreadNotifications,
} from '@/core/data/types'
import { firstPageOf, type NotificationFilter, type Section } from './notificationSections'
import FindCurrentUserNotificationFeedQuery from './operations/FindCurrentUserNotificationFeedQuery'
import FindCurrentUserUnreadNotificationCountV2Query from './operations/FindCurrentUserUnreadNotificationCountV2Query'
import MarkReadAllUnreadNotificationsV2Mutation from './operations/MarkReadAllUnreadNotificationsV2Mutation'

interface MarkReadOptions {
  section: Section
  filters: NotificationFilter
  isChangeTab?: boolean
  /** Called each time when `notificationUpdater` has run: at once, and again after the response. */
  callback?: () => void
}

/**
 * Marks a section as read. The unread counts change at once. If the request fails, the old counts come back without an
 * error message, because the reader didn't save anything. With the `errorPolicy` "ignore" the new counts stay after a
 * GraphQL error.
 */
export function markSectionRead(
  client: ApolloClient,
  options: MarkReadOptions,
  errorPolicy?: ErrorPolicy,
) {
  client
    .mutate({
      mutation: MarkReadAllUnreadNotificationsV2Mutation.mutation,
      variables: {
        markReadAllUnreadNotificationsRequest: {
          section: options.section,
          filter: options.filters,
        },
      },
      optimisticResponse: { MarkReadAllUnreadNotificationsV2: true },
      errorPolicy,
      update: cache => notificationUpdater({ cache, ...options }),
    })
    .catch(() => {})
}

export function notificationUpdater({
  cache,
  ...options
}: MarkReadOptions & { cache: ApolloCache }) {
  const { section, filters, isChangeTab, callback } = options
  // Not `updateQuery` with the feed's own query: it would read and write all its stories again, which blocks a cheap
  // phone for seconds.
  const cached = cache.readQuery<FindCurrentUserNotificationFeedIsSeen>({
    query: FindCurrentUserNotificationFeedQuery.queryIsSeen,
    variables: firstPageOf(section, filters),
  })
  for (const notification of cached?.FindCurrentUserNotificationFeed?.edges ?? []) {
    if (notification.isSeen) continue
    cache.modify({ id: cache.identify({ ...notification }), fields: { isSeen: () => true } })
  }
  cache.updateQuery<FindCurrentUserUnreadNotificationCountV2>(
    { query: FindCurrentUserUnreadNotificationCountV2Query.query },
    cached => {
      const counts = cached?.FindCurrentUserUnreadNotificationCountV2
      if (!counts) return
      const left = getOptimisticData(counts, section, isChangeTab)
      return { FindCurrentUserUnreadNotificationCountV2: { ...counts, ...left } }
    },
  )
  callback?.()
}

/** The unread counts after `section` was marked as read. A change of the tab marks both sections as read. */
export function getOptimisticData(
  counts: Pick<UnreadNotifications, 'story' | 'activity'>,
  section: Section,
  isChangeTab?: boolean,
) {
  const story = isChangeTab || section === 'STORY' ? 0 : (counts.story ?? 0)
  const activity = isChangeTab || section === 'ACTIVITY' ? 0 : (counts.activity ?? 0)
  return { all: story + activity, activity, story }
}
