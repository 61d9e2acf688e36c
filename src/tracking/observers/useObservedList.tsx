import { type ComponentProps, type RefObject, useEffect, useState } from 'react'
import type { FlatList, ViewabilityConfig } from 'react-native'
import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { runPullToRefresh } from '@/core/data/pullToRefresh'
import { device } from '@/platform/device'
import { RefreshControl } from '@/platform/refresh'
import { type ViewableReport, ViewportObserver } from './ViewportObserver'

type ScrollProps = Pick<
  ComponentProps<typeof FlatList>,
  'onLayout' | 'onScrollEndDrag' | 'refreshControl'
>

/** The props that the observed lists handle themselves. All others are passed to the list. */
export interface ObservedListProps<List, Report extends ViewableReport> extends ScrollProps {
  /** Only the value of the first render is used, because React Native's lists don't accept a change of these rules. */
  viewabilityConfig?: ViewabilityConfig | null
  onViewableItemsChanged?: ((report: Report) => void) | null
  refreshing?: boolean | null
  onRefresh?: (() => void) | null
  progressViewOffset?: number
  /** Its `current` is set to the list instance. */
  forwardRef?: RefObject<List | null>
}

interface ObservableList {
  recordInteraction: () => void
}

/** Returns the observer for the rows, and the props for the list. */
export function useObservedList<List extends ObservableList, Report extends ViewableReport>(
  props: ObservedListProps<List, Report>,
) {
  const [{ observer, viewability, ownRef }] = useState(() => observe(props))
  const { forwardRef: ref = ownRef, onScrollEndDrag, onLayout } = props
  const { refreshControl, onDragEnd } = usePullToRefresh(props)
  useEffect(() => () => observer.stop(), [observer])
  const listProps = {
    ...viewability,
    ref,
    forwardRef: undefined,
    // `refreshControl` already contains `refreshing` and `onRefresh`.
    refreshControl,
    refreshing: undefined,
    onRefresh: undefined,
    onScrollEndDrag: (event => {
      onDragEnd()
      onScrollEndDrag?.(event)
    }) satisfies ScrollProps['onScrollEndDrag'],
    onLayout: (event => {
      ref.current?.recordInteraction()
      onLayout?.(event)
    }) satisfies ScrollProps['onLayout'],
  }
  return { observer, listProps }
}

function observe<List, Report extends ViewableReport>({
  viewabilityConfig,
  onViewableItemsChanged,
}: ObservedListProps<List, Report>) {
  const observer = new ViewportObserver()
  const ownRef: RefObject<List | null> = { current: null }
  const viewability = {
    viewabilityConfig: completeViewabilityConfig(viewabilityConfig),
    onViewableItemsChanged(report: Report) {
      onViewableItemsChanged?.(report)
      observer.report(report)
    },
  }
  return { observer, viewability, ownRef }
}

export function completeViewabilityConfig(config?: ViewabilityConfig | null): ViewabilityConfig {
  const given = Object.fromEntries(
    Object.entries(config ?? {}).filter(([, value]) => value != null),
  )
  const hasThreshold =
    'itemVisiblePercentThreshold' in given || 'viewAreaCoveragePercentThreshold' in given
  return {
    minimumViewTime: 250,
    ...(hasThreshold ? {} : { itemVisiblePercentThreshold: 25 }),
    waitForInteraction: false,
    ...given,
  }
}

/**
 * Shows the spinner only for a refresh that the reader has started by pulling the list down, and only while the phone
 * is connected.
 */
function usePullToRefresh({
  refreshing,
  onRefresh,
  refreshControl,
  progressViewOffset,
}: Omit<ObservedListProps<unknown, ViewableReport>, 'onViewableItemsChanged'>) {
  const [isPulled, setIsPulled] = useState(false)
  const isConnected = useIsConnected()
  useEffect(() => {
    if (!refreshing) setIsPulled(false)
  }, [refreshing])
  if (refreshControl || !onRefresh) return { refreshControl, onDragEnd() {} }
  const isIos = device.systemName === 'ios'
  const own = (
    <RefreshControl
      refreshing={Boolean(refreshing) && isPulled && isConnected}
      progressViewOffset={progressViewOffset}
      onRefresh={() => {
        setIsPulled(true)
        if (!isIos) runPullToRefresh(onRefresh)
      }}
    />
  )
  return {
    refreshControl: own,
    onDragEnd() {
      if (isIos && isPulled) runPullToRefresh(onRefresh)
    },
  }
}
