import { useTheme, View } from '@/uikit'
import { useFindAllCollectionsQuery } from '../operations/FindAllCollectionsQuery'
import { CollectionHorizontal, type CollectionRowProps } from './CollectionHorizontal'

interface Props extends CollectionRowProps {
  /** Otherwise the row shows what the phone still has. */
  shouldFetchFromNetwork?: boolean
  /** Asks in a request of its own, which the network in between may answer. */
  shouldSingleFetch?: boolean
}

/** The premium collections with the newest stories. */
export function CollectionHorizontalListView({
  shouldFetchFromNetwork,
  shouldSingleFetch,
  ...row
}: Props) {
  const { common, homepage } = useTheme()
  const { data, loading, error } = useFindAllCollectionsQuery({
    // The answer to exactly these is kept for the next start.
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
  // Skeletons are of the row's own grey.
  const ground = loading ? common.background.primary : homepage.collectionHorizontalListView
  return (
    <View backgroundColor={ground}>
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
