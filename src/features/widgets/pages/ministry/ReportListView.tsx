import { useEffect, useEffectEvent, useRef } from 'react'
import { runPullToRefresh } from '@/core/data/pullToRefresh'
import { RecyclingList, type RecyclingListProps } from '@/platform/list'
import { RefreshControl } from '@/platform/refresh'
import type { VisibleRows } from '../useSeenRows'

interface Props<Row>
  extends Omit<RecyclingListProps<Row>, 'keyExtractor' | 'onViewableItemsChanged'> {
  data: readonly Row[]
  refreshing: boolean
  onRefresh: () => void
  /** Also called with the visible rows when `data` or `extraData` has changed. */
  onViewableItemsChanged: (visible: VisibleRows<Row>) => void
}

const viewabilityConfig = { itemVisiblePercentThreshold: 20, minimumViewTime: 500 }

/** The list on `MinistryReportHomePage` and on `MinistryReportDetailPage`. */
export function ReportListView<Row>({
  refreshing,
  onRefresh,
  onViewableItemsChanged,
  ...list
}: Props<Row>) {
  const { data, extraData } = list
  const visibleIndexes = useRef<number[]>([])
  // FlashList reports only indexes that become visible, not new content at the same indexes. Its own
  // `recomputeViewableItems` throws an error if the list has fewer rows than before.
  const reportVisibleRows = useEffectEvent(() =>
    onViewableItemsChanged({
      viewableItems: visibleIndexes.current.map(index => ({ item: data[index], index })),
    }),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the content of the rows changes
  useEffect(() => {
    const timer = setTimeout(() => reportVisibleRows(), viewabilityConfig.minimumViewTime)
    return () => clearTimeout(timer)
  }, [data, extraData])

  return (
    <RecyclingList
      {...list}
      keyExtractor={(_row, index) => String(index)}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={visible => {
        visibleIndexes.current = visible.viewableItems.flatMap(({ index }) => index ?? [])
        onViewableItemsChanged(visible)
      }}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={() => runPullToRefresh(onRefresh)} />
      }
      showsVerticalScrollIndicator={false}
    />
  )
}
