import { use, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { LoadingView } from '@/features/feed/LoadingView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { EventTypes, MinistrySortTypes, PageTypes } from '@/tracking/constants'
import { View } from '@/uikit'
import { ImageConfig } from '../ministry-report/MinistryReportConfig'
import {
  type Entry,
  MinistryReportContext,
  type ReportList,
  type ReportSummary,
  SortType,
} from '../ministry-report/MinistryReportContext'
import { Header, ListShare, MinistryRow, SortSelector } from './ministry/listRows'
import { Picture } from './ministry/pageParts'
import { ReportFailure } from './ministry/ReportFailure'
import { ReportListView } from './ministry/ReportListView'
import { useFocusedPageView } from './ministry/useFocusedPageView'
import { useSeenRows } from './useSeenRows'

const fixedRows = ['title', 'share', 'cover', 'sort'] as const
type Row = (typeof fixedRows)[number] | ReportSummary

const sortLabels = {
  DEFAULT: MinistrySortTypes.DEFAULT,
  SCORE_DESC: MinistrySortTypes.DESC,
  SCORE_ASC: MinistrySortTypes.ASC,
}

/** All ministries with their average scores. */
export default function MinistryReportHomePage() {
  const { trackEvent, Track } = useFocusedPageView(PageTypes.MINISTRY_REPORT_CATALOGUE)
  const { state, dispatch } = use(MinistryReportContext)
  const [sortType, setSortType] = useState<SortType>(SortType.DEFAULT)
  const [refreshingSortType, setRefreshingSortType] = useState<SortType>()
  const entry = state.dataByCursor[sortType] ?? { loading: true }
  const { data, loading } = entry
  // Memoized, because the list calls `onEndReached` again for a new array. A failed page would then be fetched again
  // and again.
  const rows = useMemo((): Row[] => [...fixedRows, ...(data?.edges ?? [])], [data])

  const load = (newSortType: SortType) =>
    void dispatch({ type: 'findAllReport', args: { sortType: newSortType } })
  const loadList = useEffectEvent(load)
  useEffect(() => loadList(sortType), [sortType])

  const track = (name: string, context?: object) =>
    trackEvent({ name, context: { sort_type: sortLabels[sortType], ...context } })
  const trackCard = (name: string, { ministry }: ReportSummary, index: number) =>
    track(name, { additional_info: ministry.name, object_position: index - fixedRows.length + 1 })
  const seenRows = useSeenRows<Row>((row, index) => {
    if (row === 'share')
      return { key: row, send: () => trackEvent({ name: EventTypes.SCROLL_VIEW_SHARE }) }
    if (typeof row === 'string') return undefined
    return {
      key: `card${row.ministry.name}`,
      send: () => trackCard(EventTypes.SCROLL_VIEW_MINISTRY, row, index),
    }
  })

  const sort = (newSortType: SortType) => {
    if (newSortType === sortType) return
    setSortType(newSortType)
    track(EventTypes.CLICK_SORTING, { sort_type: sortLabels[newSortType] })
    seenRows.reset()
  }
  const refresh = async () => {
    setRefreshingSortType(sortType)
    track(EventTypes.PULL_TO_REFRESH)
    seenRows.reset()
    await dispatch({ type: 'findAllReport', args: { sortType, shouldRefetch: true } })
    setRefreshingSortType(undefined)
  }
  const fetchMore = () => {
    dispatch({ type: 'fetchMoreAllReport', args: { sortType } })
    track(EventTypes.AUTO_LOAD_MORE)
  }

  const renderRow = ({ item, index }: { item: Row; index: number }) => {
    switch (item) {
      case 'title':
        return <Header />
      case 'share':
        return <ListShare />
      case 'cover':
        return <Picture source={ImageConfig.background.common} aspectRatio={1.5} />
      case 'sort':
        return <SortSelector sort={sortType} onSortClick={sort} />
      default:
        return (
          <MinistryRow
            report={item}
            onClick={() => trackCard(EventTypes.CLICK_MINISTRY, item, index)}
          />
        )
    }
  }

  return (
    <Track>
      <View flex={1} backgroundColor="gray20">
        <ReportListView
          data={rows}
          renderItem={renderRow}
          getItemType={row => (typeof row === 'string' ? row : 'card')}
          ListFooterComponent={<ListEnd {...entry} onRetry={() => load(sortType)} />}
          refreshing={refreshingSortType === sortType && Boolean(data)}
          onRefresh={refresh}
          isLoading={loading}
          onEndReached={data?.cursor_info?.has_more ? fetchMore : undefined}
          onEndReachedThreshold={2}
          onViewableItemsChanged={seenRows.onViewableItemsChanged}
        />
      </View>
    </Track>
  )
}

function ListEnd({ data, loading, error, onRetry }: Entry<ReportList> & { onRetry: () => void }) {
  if (data) {
    const hasMore = data.cursor_info?.has_more
    return (
      <LoadMoreButton hideButton hasMore={hasMore} loading={loading} style={{ marginBottom: 16 }} />
    )
  }
  // As high as a card, so that the chips don't move while another sort order loads.
  return (
    <View minHeight={440}>
      {error ? <ReportFailure error={error} onRetry={onRetry} /> : <LoadingView />}
    </View>
  )
}
