import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactElement, use, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { PagedList } from '@/core/data/paging/usePagedList'
import { refetchSources } from '@/core/data/refetchSources'
import { ServerDown } from '@/shell/ServerDown'
import { useStableRows } from '@/shell/useStableRows'
import { useDispatcher } from '@/tracking/Dispatcher'
import { createImpressionBands } from './createImpressionBands'
import { DefaultPlaceholder } from './DefaultPlaceholder'
import { DeferRender } from './DeferRender'
import { FeedList, type FeedListOptions } from './FeedList'
import { isSameFeedRow } from './isSameFeedRow'
import { type FeedElement, type InjectedElement, mergeFeedRows } from './mergeFeedRows'
import { useListLoads } from './useListLoads'

type Feed = Pick<PagedList<unknown>, 'loading' | 'hasFailed' | 'hasMore' | 'fetchMore'> &
  (Pick<PagedList<unknown>, 'refetch'> | { refresh: () => unknown })

/** For a list that reads more than one feed. */
interface Loads {
  loading?: boolean
  onRefresh?: () => void
  /** Missing at the end of the list. */
  onFetchMore?: () => void
}

interface Props extends FeedListOptions, Loads {
  /** What `usePagedFeed` or `usePagedList` returns. Without a first page the list says that it has failed. */
  feed?: Feed
  elements: readonly FeedElement[]
  /** Compartments at fixed rows, counted from 0 over all rows. */
  injectionElements?: readonly InjectedElement[]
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
  feed,
  elements,
  injectionElements,
  listKey,
  placeholder,
  shouldDeferRender = true,
  triggerTrackKey,
  setTriggerRefresh,
  onScroll,
  ...props
}: Props) {
  const { loading = false, onRefresh, onFetchMore, ...options } = { ...props, ...readLoads(feed) }
  const dispatcher = useDispatcher()
  const routeKey = use(NavigationRouteContext)?.key ?? ''
  // Lists refuse other bands than those they began with.
  const [bands] = useState(() => {
    const list = triggerTrackKey ? `${routeKey}-${triggerTrackKey}` : routeKey
    return createImpressionBands(dispatcher, list)
  })
  const elementCount = elements.length
  const hasFailed = Boolean(feed?.hasFailed) && elementCount === 0
  const rows = useStableRows(mergeFeedRows(elements, injectionElements), isSameFeedRow)
  const { isLoading, isRefreshing, isFetchingMore, hasFetchFailed, ...calls } = useListLoads({
    loading,
    elementCount,
    onRefresh,
    onFetchMore,
  })
  // The drawn list keeps what it was given until it draws again, which it rarely does.
  const latest = useRef({ ...calls, onScroll })
  useLayoutEffect(() => {
    latest.current = { ...calls, onScroll }
  })
  useEffect(() => {
    setTriggerRefresh?.(() => latest.current.refresh())
  }, [setTriggerRefresh])

  const isRecycling = Boolean(options.estimatedItemSize)
  const waiting = placeholder ?? <DefaultPlaceholder headerComponent={options.headerComponent} />
  if (!isRecycling && loading && elementCount === 0 && !hasFailed) return waiting
  return (
    <DeferRender shouldDeferRender={!isRecycling && shouldDeferRender} placeholder={waiting}>
      <FeedList
        key={listKey}
        {...options}
        // Below whatever stands above the rows, and as wide as the list.
        {...(hasFailed && {
          emptyComponent: <></>,
          additionalFooterComponent: <ServerDown loading={loading} onRetry={() => onRefresh?.()} />,
        })}
        isRefreshing={isRefreshing}
        isFetchingMore={isFetchingMore}
        refresh={() => latest.current.refresh()}
        fetchMore={onFetchMore && (() => latest.current.fetchMore())}
        hasFetchFailed={hasFetchFailed}
        onScroll={event => latest.current.onScroll?.(event)}
        isLoading={isLoading}
        rows={rows}
        bands={bands}
      />
    </DeferRender>
  )
}

const readLoads = (feed?: Feed): Loads | undefined =>
  feed && {
    loading: feed.loading,
    onRefresh: () => void ('refresh' in feed ? feed.refresh() : refetchSources(feed)),
    onFetchMore: feed.hasMore ? feed.fetchMore : undefined,
  }
