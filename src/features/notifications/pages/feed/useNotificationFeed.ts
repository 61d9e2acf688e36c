import { usePagedList } from '@/core/data/paging/usePagedList'
import { plainHook } from '@/core/data/queryHooks'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { firstPageOf, type Section } from '../../notificationSections'
import FindCurrentUserNotificationFeedQuery from '../../operations/FindCurrentUserNotificationFeedQuery'
import { hasRowIn } from './notificationElements'

const useFeed = plainHook(FindCurrentUserNotificationFeedQuery)

/**
 * The notifications of one section. All pages are merged into one cache entry, so that `notificationUpdater` can mark
 * them all as read.
 */
export function useNotificationFeed(section: Section) {
  // If the object of one notification can't be resolved, the others are still returned.
  const errorPolicy = 'all'
  const feed = useFeed({
    variables: firstPageOf(section),
    skip: !useFindCurrentUser()?.id,
    fetchPolicy: 'network-only',
    errorPolicy,
    notifyOnNetworkStatusChange: true,
  })
  // With the error policy "all", `data` is empty after a failed refetch.
  const data = [feed.data, feed.previousData].find(
    result => result?.FindCurrentUserNotificationFeed,
  )
  const fetchMore: typeof feed.fetchMore = options => feed.fetchMore({ ...options, errorPolicy })
  return usePagedList({ ...feed, data, fetchMore }, 'FindCurrentUserNotificationFeed', {
    getNextVariables: ({ cursorType }) => ({ cursorType: cursorType ?? 'PAGE' }),
    isShown: hasRowIn(section),
  })
}
