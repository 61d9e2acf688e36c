import { use } from 'react'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { ServerDown } from '@/shell/ServerDown'

/** The error in place of one of several lists on a page. */
export const FailedList = ({ loading }: { loading: boolean }) => (
  <ServerDown loading={loading} onRetry={use(FeedContext).refetch} />
)
