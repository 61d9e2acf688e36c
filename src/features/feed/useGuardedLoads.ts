import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

interface Options {
  loading: boolean
  elementCount: number
  /** Others as soon as the list shows something else. */
  rows: readonly unknown[]
  onRefresh?: () => void
  /** Missing at the end of the list. */
  onFetchMore?: () => void
}

const idle = { refresh: false, more: false }
const RETRY_PAUSE = 1000

/** Passes on what the reader's scrolling asks for, but never while an earlier wish is being fulfilled. */
export function useGuardedLoads(options: Options) {
  const { loading, elementCount, rows, onRefresh, onFetchMore } = options
  const { trackEvent } = useTracking()
  // The reference holds at once, the state with the next drawing.
  const inFlight = useRef(idle)
  const [shown, setShown] = useState(idle)
  const lastPage = useRef({ after: -1, endedAt: 0 })
  const endedWhileLoading = useRef<readonly unknown[]>(undefined)
  const [failedAfter, setFailedAfter] = useState(-1)
  const mark = (flags: typeof idle) => {
    inFlight.current = flags
    setShown(flags)
  }

  // A list tells of its end once, and again only when it shows something else.
  const goOn = useEffectEvent(() => {
    if (endedWhileLoading.current === rows) retry()
    endedWhileLoading.current = undefined
  })
  useEffect(() => {
    if (loading) return
    if (inFlight.current.more) {
      lastPage.current.endedAt = Date.now()
      setFailedAfter(lastPage.current.after)
    }
    inFlight.current = idle
    setShown(idle)
    goOn()
  }, [loading])

  function retry() {
    const { refresh, more } = inFlight.current
    if (!onFetchMore || loading || refresh || more) return
    lastPage.current.after = elementCount
    mark({ ...inFlight.current, more: true })
    onFetchMore()
  }
  function fetchMore() {
    if (loading && !inFlight.current.more) endedWhileLoading.current = rows
    // A failed page draws the list again, which then stands at its end and asks at once.
    const { after, endedAt } = lastPage.current
    if (after !== elementCount || Date.now() - endedAt >= RETRY_PAUSE) retry()
  }

  return {
    isRefreshing: loading && shown.refresh,
    isFetchingMore: loading && shown.more,
    /** The last call for more has brought nothing. */
    hasFetchFailed: Boolean(onFetchMore) && !loading && failedAfter === elementCount,
    refresh() {
      if (!onRefresh || loading || inFlight.current.refresh) return
      trackEvent({ name: EventTypes.PULL_TO_REFRESH })
      mark({ ...inFlight.current, refresh: true })
      onRefresh()
    },
    fetchMore,
    retry,
  }
}
