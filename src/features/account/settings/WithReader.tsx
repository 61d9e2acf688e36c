import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { LoadingView } from '@/features/feed/LoadingView'
import { ServerDown } from '@/shell/ServerDown'

/** Draws a page of the settings once the reader's record is there. */
export function WithReader(props: {
  children: (user: CurrentUser) => ReactNode
  nobody?: ReactNode
}) {
  const { data, loading, error, refetch } = useFindCurrentUserQuery({
    notifyOnNetworkStatusChange: true,
  })
  if (data?.FindCurrentUser) return props.children(data.FindCurrentUser)
  if (loading) return <LoadingView />
  return error ? <ServerDown onRetry={refetch} /> : props.nobody
}
