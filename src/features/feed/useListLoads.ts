import { useEffect, useState } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

interface Options {
  loading: boolean
  elementCount: number
  onRefresh?: () => void
  /** Undefined at the end of the list. */
  onFetchMore?: () => void
}

/** Distinguishes a refresh from a next page: the page's `loading` is true for both. */
export function useListLoads({ loading, elementCount, onRefresh, onFetchMore }: Options) {
  const { trackEvent } = useTracking()
  const [running, setRunning] = useState<'refresh' | 'more'>()
  /** How many elements there were when the last page was fetched, until it has added any. */
  const [fetchedAfter, setFetchedAfter] = useState<number>()
  if (fetchedAfter !== undefined && fetchedAfter !== elementCount) setFetchedAfter(undefined)
  useEffect(() => {
    if (!loading) setRunning(undefined)
  }, [loading])

  return {
    isLoading: loading || running === 'refresh',
    isRefreshing: loading && running === 'refresh',
    isFetchingMore: loading && running === 'more',
    /** The last `onFetchMore` has added no element. */
    hasFetchFailed: Boolean(onFetchMore) && !loading && !running && fetchedAfter !== undefined,
    refresh() {
      if (!onRefresh || loading || running === 'refresh') return
      trackEvent({ name: EventTypes.PULL_TO_REFRESH })
      setRunning('refresh')
      onRefresh()
    },
    fetchMore() {
      setRunning('more')
      setFetchedAfter(elementCount)
      onFetchMore?.()
    },
  }
}
