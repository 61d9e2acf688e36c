import { use } from 'react'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { ServerDown } from '@/shell/ServerDown'

/** For pages with several lists: the error message in place of one list that has failed. */
export const FailedList = ({ loading }: { loading: boolean }) => (
  <ServerDown loading={loading} onRetry={use(FeedContext).refetch} />
)
