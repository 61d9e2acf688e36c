import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'
import { RefreshControl } from '@/platform/refresh'

interface Props<Row> extends FlashListProps<Row> {
  refreshing: boolean
  onRefresh: () => void
}

const viewabilityConfig = { itemVisiblePercentThreshold: 20, minimumViewTime: 500 }

/** The list of the ministries and that of one ministry's report. */
export function ReportListView<Row>({ refreshing, onRefresh, ...list }: Props<Row>) {
  const view = useRef<FlashListRef<Row>>(null)
  const { data, extraData } = list
  // The list only tells of places that come into view, not of other content in the same places.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are that content
  useEffect(() => view.current?.recomputeViewableItems(), [data, extraData])
  return (
    <FlashList
      {...list}
      ref={view}
      keyExtractor={(_row, position) => String(position)}
      viewabilityConfig={viewabilityConfig}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
    />
  )
}
