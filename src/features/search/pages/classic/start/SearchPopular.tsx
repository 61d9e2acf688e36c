import { plainHook } from '@/core/data/queryHooks'
import FindTrendingSearchQuery from '@/features/search/operations/FindTrendingSearchQuery'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { TagItem, Tags, Text } from '@/uikit'
import { SearchSection } from './SearchSection'

interface Props {
  onItemClick: (keyword: string, index: number) => void
}

const useTrendingSearch = plainHook(FindTrendingSearchQuery)

export const SearchPopular = (props: Props) => (
  <SearchSection title={t('search:popular-search', 'Pencarian populer')}>
    <Keywords {...props} />
  </SearchSection>
)

function Keywords({ onItemClick }: Props) {
  const { data, loading, error, refetch } = useTrendingSearch({
    variables: { size: 10, cursor: '1', cursorType: 'PAGE' },
    notifyOnNetworkStatusChange: true,
  })
  if (error && !loading) return <ServerDown onRetry={refetch} />
  if (loading || !data?.FindTrendingSearch) {
    return (
      <Text colorScheme="secondary">
        {loading
          ? t('search:loading-popular-search-results', 'Memuat hasil pencarian populer')
          : t('search:failed-to-load-popular-search-results', 'Gagal memuat pencarian populer')}
      </Text>
    )
  }
  return (
    <Tags marginBottom={8}>
      {data.FindTrendingSearch.map(({ searchQuery }, index) =>
        searchQuery ? (
          <TagItem
            key={searchQuery}
            title={searchQuery}
            qaTag={`popular-item-${index}`}
            onClick={() => onItemClick(searchQuery, index)}
          />
        ) : null,
      )}
    </Tags>
  )
}
