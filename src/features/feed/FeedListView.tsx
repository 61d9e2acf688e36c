import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactElement, use, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useStableRows } from '@/shell/useStableRows'
import { useDispatcher } from '@/tracking/Dispatcher'
import { createImpressionBands } from './createImpressionBands'
import { DefaultPlaceholder } from './DefaultPlaceholder'
import { DeferRender } from './DeferRender'
import { FeedList, type FeedListOptions } from './FeedList'
import { isSameFeedRow } from './isSameFeedRow'
import { type FeedElement, type InjectedElement, mergeFeedRows } from './mergeFeedRows'
import { useGuardedLoads } from './useGuardedLoads'

interface Props extends FeedListOptions {
  elements: readonly FeedElement[]
  /** Compartments at fixed rows, counted from 0 over all rows. */
  injectionElements?: readonly InjectedElement[]
  loading?: boolean
  onRefresh?: () => void
  onFetchMore?: () => void
  /** Another one draws the list anew, from its top. */
  listKey?: string
  placeholder?: ReactElement
  /** Of a list that doesn't recycle: shows the placeholder for a moment first. */
  shouldDeferRender?: boolean
  /** Keeps the impressions of two lists on one screen apart. */
  triggerTrackKey?: string
  /** Receives a refresh like the reader's own, for a button that starts one. */
  setTriggerRefresh?: (refresh: () => void) => void
}

/** The one vertical list of the classic interface: a feed with compartments between its rows. */
export function FeedListView({
  elements,
  injectionElements,
  loading = false,
  onRefresh,
  onFetchMore,
  listKey,
  placeholder,
  shouldDeferRender = true,
  triggerTrackKey,
  setTriggerRefresh,
  onScroll,
  ...options
}: Props) {
  const dispatcher = useDispatcher()
  const routeKey = use(NavigationRouteContext)?.key ?? ''
  // Lists refuse other bands than those they began with.
  const [bands] = useState(() => {
    const list = triggerTrackKey ? `${routeKey}-${triggerTrackKey}` : routeKey
    return createImpressionBands(dispatcher, list)
  })
  const elementCount = elements.length
  const loads = useGuardedLoads({ loading, elementCount, onRefresh, onFetchMore })

  const { isRefreshing, isFetchingMore, hasFetchFailed, ...calls } = loads
  // The drawn list keeps what it was given until it draws again, which it rarely does.
  const latest = useRef({ ...calls, onScroll })
  useLayoutEffect(() => {
    latest.current = { ...calls, onScroll }
  })
  useEffect(() => {
    setTriggerRefresh?.(() => latest.current.refresh())
  }, [setTriggerRefresh])

  const rows = useStableRows(mergeFeedRows(elements, injectionElements), isSameFeedRow)

  const isRecycling = Boolean(options.estimatedItemSize)
  const waiting = placeholder ?? <DefaultPlaceholder headerComponent={options.headerComponent} />
  if (!isRecycling && loading && elementCount === 0) return waiting
  return (
    <DeferRender shouldDeferRender={!isRecycling && shouldDeferRender} placeholder={waiting}>
      <FeedList
        key={listKey}
        {...options}
        isRefreshing={isRefreshing}
        isFetchingMore={isFetchingMore}
        refresh={() => latest.current.refresh()}
        fetchMore={() => latest.current.fetchMore()}
        retryFetch={hasFetchFailed ? () => latest.current.retry() : undefined}
        onScroll={event => latest.current.onScroll?.(event)}
        loading={loading}
        rows={rows}
        elementCount={elementCount}
        injectedCount={injectionElements?.length}
        bands={bands}
      />
    </DeferRender>
  )
}
