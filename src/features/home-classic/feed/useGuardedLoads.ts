import { useEffect, useRef, useState } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

interface Options {
  loading: boolean
  onRefresh?: () => void
  onFetchMore?: () => void
}

const idle = { refresh: false, more: false }

/** Passes on what the reader's scrolling asks for, but never while an earlier wish is being fulfilled. */
export function useGuardedLoads({ loading, onRefresh, onFetchMore }: Options) {
  const { trackEvent } = useTracking()
  // The reference holds at once, the state with the next drawing.
  const inFlight = useRef(idle)
  const [shown, setShown] = useState(idle)
  const mark = (flags: typeof idle) => {
    inFlight.current = flags
    setShown(flags)
  }

  useEffect(() => {
    if (loading) return
    inFlight.current = idle
    setShown(idle)
  }, [loading])

  return {
    isRefreshing: loading && shown.refresh,
    isFetchingMore: loading && shown.more,
    refresh() {
      if (!onRefresh || loading || inFlight.current.refresh) return
      trackEvent({ name: EventTypes.PULL_TO_REFRESH })
      mark({ ...inFlight.current, refresh: true })
      onRefresh()
    },
    fetchMore() {
      const { refresh, more } = inFlight.current
      if (!onFetchMore || loading || refresh || more) return
      mark({ ...inFlight.current, more: true })
      onFetchMore()
    },
  }
}
