import { useHeaderHeight } from '@react-navigation/elements'
import type { FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import { paramsOf } from '@/navigation/routes'
import { ServerDown } from '@/shell/ServerDown'
import { ArtworkStateView, Separator, Text, View } from '@/uikit2'
import type { SearchResultItem } from './results/composeSearchResultData'
import { SearchResultRow } from './results/SearchResultRow'
import { SlidingSearchBar } from './results/SlidingSearchBar'
import { useComposeSearchResultData } from './results/useComposeSearchResultData'

/** The space below the last row for the search bar, in points. */
const BAR_SPACE = 100

/** The page with the results for a keyword, by type. */
export default function SearchResultPage({ route }: { route: { params?: object } }) {
  const { keyword = '' } = paramsOf(route)
  const { data, loading, hasFailed, haveStoriesFailed, retry, refetch } =
    useComposeSearchResultData(keyword)
  const list = useRef<FlashListRef<SearchResultItem>>(null)
  const bar = useRef<{ onScroll: () => void }>(null)
  const top = useHeaderHeight()

  const failure = <ServerDown onRetry={retry} />

  const scrollToTop = () =>
    requestAnimationFrame(() => list.current?.scrollToOffset({ offset: -200, animated: true }))

  return (
    <>
      <FeedListView
        listRef={list}
        data={data}
        loading={loading}
        refetch={refetch}
        isEndless={false}
        hasSearch={false}
        insets={{ top, bottom: BAR_SPACE }}
        Row={SearchResultRow}
        Separator={ResultSeparator}
        ListHeaderComponent={
          data.length > 0 ? (
            <>
              <ResultHeader keyword={keyword} />
              {/* Stories are the main results. If only other types have failed, the results are enough. */}
              {haveStoriesFailed && failure}
            </>
          ) : undefined
        }
        empty={hasFailed ? failure : loading ? undefined : <NothingFound keyword={keyword} />}
        onScroll={() => bar.current?.onScroll()}
      />
      <SlidingSearchBar ref={bar} keyword={keyword} onSearch={scrollToTop} />
    </>
  )
}

const closeToTheRowAbove = new Set(['loadmore', 'publisher', 'user'])

const ResultSeparator = ({ leadingItem, trailingItem }: FeedNeighbours<SearchResultItem>) =>
  leadingItem.type === 'heading' || closeToTheRowAbove.has(trailingItem.type) ? null : (
    <Separator size="small" />
  )

const ResultHeader = ({ keyword }: { keyword: string }) => (
  <>
    <View flexDirection="row" flexWrap="wrap" flexAlignItems="center" padding={20}>
      <Text size="large">Menampilkan hasil pencarian </Text>
      <Text size="display-medium" family="serif" fontWeight="bold">
        “{keyword}”
      </Text>
    </View>
    <Separator size="small" />
  </>
)

const NothingFound = ({ keyword }: { keyword: string }) => (
  <View padding={20}>
    <ArtworkStateView
      type="no-collection"
      family="serif"
      title={`Tidak ditemukan hasil untuk “${keyword}”`}
      description="Gunakan kata kunci lain untuk hasil pencarian yang lebih sesuai"
    />
  </View>
)
