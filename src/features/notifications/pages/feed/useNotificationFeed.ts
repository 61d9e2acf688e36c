import { usePagedList } from '@/core/data/paging/usePagedList'
import { plainHook } from '@/core/data/queryHooks'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { firstPageOf, type Section } from '../../notificationSections'
import FindCurrentUserNotificationFeedQuery from '../../operations/FindCurrentUserNotificationFeedQuery'

const useFeed = plainHook(FindCurrentUserNotificationFeedQuery)

/** The pages of one section, joined in the cache, where marking it read finds them all. */
export function useNotificationFeed(section: Section) {
  // One notification whose object can't be read doesn't take the others with it.
  const errorPolicy = 'all'
  const feed = useFeed({
    variables: firstPageOf(section),
    skip: !useFindCurrentUser()?.id,
    fetchPolicy: 'network-only',
    errorPolicy,
    notifyOnNetworkStatusChange: true,
  })
  // With that policy a failed refresh drops the data.
  const data = [feed.data, feed.previousData].find(held => held?.FindCurrentUserNotificationFeed)
  const fetchMore: typeof feed.fetchMore = options => feed.fetchMore({ ...options, errorPolicy })
  return usePagedList({ ...feed, data, fetchMore }, 'FindCurrentUserNotificationFeed', {
    getNextVariables: ({ cursorType }) => ({ cursorType: cursorType ?? 'PAGE' }),
  })
}
