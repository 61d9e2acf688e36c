import { useTheme, View } from '@/uikit'
import { useFindAllCollectionsQuery } from '../operations/FindAllCollectionsQuery'
import { CollectionHorizontal, type CollectionRowProps } from './CollectionHorizontal'

interface Props extends CollectionRowProps {
  /** Whether to refetch a cached result. */
  shouldFetchFromNetwork?: boolean
  /** Sends a persisted query to the caching endpoint, instead of a batch with other queries. */
  shouldSingleFetch?: boolean
}

/** The premium collections with the latest stories. */
export function CollectionHorizontalListView({
  shouldFetchFromNetwork,
  shouldSingleFetch,
  ...row
}: Props) {
  const { common, homepage } = useTheme()
  const { data, loading, error } = useFindAllCollectionsQuery({
    // The same variables as in `persistenceConfigs`, or the result isn't stored for the next start.
    variables: {
      cursor: '1',
      cursorType: 'PAGE',
      size: 5,
      type: 'PREMIUM',
      sortType: 'LAST_STORY_ADDED_AT_DESC',
    },
    fetchPolicy: shouldFetchFromNetwork ? 'cache-and-network' : 'cache-first',
    context: { persistedQuery: shouldSingleFetch },
    notifyOnNetworkStatusChange: true,
  })
  if (error && !data) return null
  // The skeletons have the same grey as the normal background, and would be invisible on it.
  const background = loading ? common.background.primary : homepage.collectionHorizontalListView
  return (
    <View backgroundColor={background}>
      <CollectionHorizontal
        {...row}
        id="premium"
        loadMoreTo="/lorvanta-plus"
        data={data?.FindAllCollections?.edges}
        loading={loading}
      />
    </View>
  )
}
