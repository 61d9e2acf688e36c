import { useEffect, useEffectEvent, useRef } from 'react'
import { pull } from '@/core/data/pull'
import { RecyclingList, type RecyclingListProps } from '@/platform/list'
import { RefreshControl } from '@/platform/refresh'
import type { Sight } from '../useSeenRows'

interface Props<Row> extends Omit<RecyclingListProps<Row>, 'onViewableItemsChanged'> {
  data: readonly Row[]
  refreshing: boolean
  onRefresh: () => void
  /** Also hears of the rows in view when `data` or `extraData` has changed. */
  onViewableItemsChanged: (sight: Sight<Row>) => void
}

const viewabilityConfig = { itemVisiblePercentThreshold: 20, minimumViewTime: 500 }

/** The list of the ministries and that of one ministry's report. */
export function ReportListView<Row>({
  refreshing,
  onRefresh,
  onViewableItemsChanged,
  ...list
}: Props<Row>) {
  const { data, extraData } = list
  const inView = useRef<number[]>([])
  // The list only tells of places that come into view, not of other content in the same places,
  // and its own `recomputeViewableItems` throws once it has fewer rows than before.
  const tellAgain = useEffectEvent(() =>
    onViewableItemsChanged({
      viewableItems: inView.current.map(index => ({ item: data[index], index })),
    }),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are that content
  useEffect(() => {
    const timer = setTimeout(() => tellAgain(), viewabilityConfig.minimumViewTime)
    return () => clearTimeout(timer)
  }, [data, extraData])

  return (
    <RecyclingList
      {...list}
      keyExtractor={(_row, position) => String(position)}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={sight => {
        inView.current = sight.viewableItems.flatMap(({ index }) => index ?? [])
        onViewableItemsChanged(sight)
      }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => pull(onRefresh)} />}
      showsVerticalScrollIndicator={false}
    />
  )
}
