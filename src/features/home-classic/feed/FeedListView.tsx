import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactElement, use, useEffect, useRef, useState } from 'react'
import { useDispatcher } from '@/tracking/Dispatcher'
import { createImpressionBands } from './createImpressionBands'
import { DefaultPlaceholder } from './DefaultPlaceholder'
import { DeferRender } from './DeferRender'
import { FeedList, type FeedListOptions } from './FeedList'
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
  ...options
}: Props) {
  const dispatcher = useDispatcher()
  const routeKey = use(NavigationRouteContext)?.key ?? ''
  // Lists refuse other bands than those they began with.
  const [bands] = useState(() => {
    const list = triggerTrackKey ? `${routeKey}-${triggerTrackKey}` : routeKey
    return createImpressionBands(dispatcher, list)
  })
  const loads = useGuardedLoads({ loading, onRefresh, onFetchMore })

  const latestRefresh = useRef(loads.refresh)
  useEffect(() => {
    latestRefresh.current = loads.refresh
  })
  useEffect(() => setTriggerRefresh?.(() => latestRefresh.current()), [setTriggerRefresh])

  const isRecycling = Boolean(options.estimatedItemSize)
  const waiting = placeholder ?? <DefaultPlaceholder headerComponent={options.headerComponent} />
  if (!isRecycling && loading && elements.length === 0) return waiting
  return (
    <DeferRender shouldDeferRender={!isRecycling && shouldDeferRender} placeholder={waiting}>
      <FeedList
        key={listKey}
        {...options}
        {...loads}
        loading={loading}
        rows={mergeFeedRows(elements, injectionElements)}
        elementCount={elements.length}
        injectedCount={injectionElements?.length}
        bands={bands}
      />
    </DeferRender>
  )
}
