import { useEffect, useState } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

interface Options {
  loading: boolean
  elementCount: number
  onRefresh?: () => void
  /** Undefined if there is no next page. */
  onFetchMore?: () => void
}

/** Distinguishes a refresh from the fetch of the next page, because `loading` is true during both. */
export function useListRequests({ loading, elementCount, onRefresh, onFetchMore }: Options) {
  const { trackEvent } = useTracking()
  const [pendingRequest, setPendingRequest] = useState<'refresh' | 'more'>()
  /** The number of elements when the last page was fetched. Undefined once that page has added elements. */
  const [fetchedAfter, setFetchedAfter] = useState<number>()
  if (fetchedAfter !== undefined && fetchedAfter !== elementCount) setFetchedAfter(undefined)
  useEffect(() => {
    if (!loading) setPendingRequest(undefined)
  }, [loading])

  return {
    isLoading: loading || pendingRequest === 'refresh',
    isRefreshing: loading && pendingRequest === 'refresh',
    isFetchingMore: loading && pendingRequest === 'more',
    /** The last `onFetchMore` has added no element. */
    hasFetchFailed:
      Boolean(onFetchMore) && !loading && !pendingRequest && fetchedAfter !== undefined,
    refresh() {
      if (!onRefresh || loading || pendingRequest === 'refresh') return
      trackEvent({ name: EventTypes.PULL_TO_REFRESH })
      setPendingRequest('refresh')
      onRefresh()
    },
    fetchMore() {
      setPendingRequest('more')
      setFetchedAfter(elementCount)
      onFetchMore?.()
    },
  }
}
