import { useState } from 'react'
import { usePagedFeed } from '@/core/data/paging/usePagedFeed'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import GetGlobalFeedQuery from '../../operations/GetGlobalFeedQuery'

/** Everything that is published, newest first. */
export function useNewestStories() {
  const { triggerAlert } = useAlert()
  const [failureCount, setFailureCount] = useState(0)
  const feed = usePagedFeed(GetGlobalFeedQuery, {
    // The cursor is empty, since a slow phone's clock would hide the newest stories.
    variables: { cursor: '', cursorType: 'BEFORE', size: 15 },
    laterVariables: { size: 10 },
    fetchPolicy: 'cache-and-network',
    getPage: data => data.GetGlobalFeed,
    onError() {
      const message = t('common:error.refresh-data.content', 'Gagal memuat ulang, mohon coba lagi')
      triggerAlert({ message, position: 'sticky', variant: 'danger' })
      setFailureCount(count => count + 1)
    },
  })
  return { ...feed, failureCount }
}
