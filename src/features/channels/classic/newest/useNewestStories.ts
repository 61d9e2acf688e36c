import { useStoryPages } from '@/core/data/paging/useStoryPages'
import { mergingHook } from '@/core/data/queryHooks'
import type { GetGlobalFeed } from '@/core/data/types'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import GetGlobalFeedQuery from '../../operations/GetGlobalFeedQuery'

const useGlobalFeed = mergingHook(GetGlobalFeedQuery)

/** The stories before a moment. Those of an earlier moment stay until the new ones have come. */
export function useNewestStories(queryTimeStamp: string) {
  const { triggerAlert } = useAlert()
  const first = useGlobalFeed({
    variables: { cursor: queryTimeStamp, cursorType: 'BEFORE', size: 15 },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    onError() {
      const message = t('common:error.refresh-data.content', 'Gagal memuat ulang, mohon coba lagi')
      triggerAlert({ message, position: 'sticky', variant: 'danger' })
    },
  })
  const { stories, isFetchingMore, fetchMore } = useStoryPages({
    firstPage: (first.data ?? first.previousData)?.GetGlobalFeed,
    getNextCursor: ({ cursorInfo }) => (cursorInfo.hasMore ? cursorInfo.nextCursor : ''),
    async fetchPage(cursor) {
      const { data } = await first.client.query<GetGlobalFeed>({
        query: GetGlobalFeedQuery.query,
        variables: { cursor, cursorType: 'BEFORE', size: 10 },
        context: GetGlobalFeedQuery.defaultContext,
        fetchPolicy: 'no-cache',
      })
      return data?.GetGlobalFeed
    },
  })

  return {
    stories,
    loading: first.loading || isFetchingMore,
    /** There is nothing to show. */
    hasFailed: Boolean(first.error) && stories.length === 0,
    fetchMore,
    retry() {
      first.refetch().catch(() => {})
    },
  }
}
