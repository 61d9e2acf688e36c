import { use } from 'react'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { ServerDown } from '@/shell/ServerDown'

/** Stands in the place of one list among others. */
export const FailedList = ({ loading }: { loading: boolean }) => (
  <ServerDown loading={loading} onRetry={use(FeedContext).refetch} />
)
